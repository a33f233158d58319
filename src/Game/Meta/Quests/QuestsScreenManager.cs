/*
 * Puts the quests' side button on the menu and leads the player from a quest to the place where it
 * can be advanced. The end of preparation, a refresh of the daily quests and entry into the menu
 * all lead to ShowQuestsButton, which checks availability and the current UI state itself, so a
 * trigger may come too early. The popup calls back into TryGoToQuest when a quest's go button is
 * tapped.
 */
using Tumbrix.Meta.Idle;
using Tumbrix.Meta.Quests.Screens;
using Tumbrix.Meta.Upgrades.Screens;
using Tumbrix.Ui.LevelFlow.Start;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Meta.Quests;

/// <summary>Shows the quests' side button and popup, and guides the player from a quest to the matching button or popup.</summary>
public sealed class QuestsScreenManager : IInitializable
{
    // A short delay, so that the quests are refreshed before the button appears.
    const float ButtonDelay = 0.05f;

    [Inject]
    readonly QuestsManager questsManager = null!;

    [Inject]
    readonly UISideButtonsController uiSideButtonsController = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly UiPreloader uiPreloader = null!;

    [Inject]
    readonly GameUIStates gameUIStates = null!;

    /// <summary>
    /// May be null, and then going to an idle-reward quest does nothing.
    /// </summary>
    [Inject]
    readonly IdleRewardManager? idleRewardManager;

    public void Init()
    {
        questsManager.OnQuestsPrepared += () => uiPreloader.RunWhenReady(ShowQuestsButton);
        signalHub.Get<UIStateChanged>().AddListener(OnUIStateChanged);
        // Progress from another device may have unlocked the quests.
        signalHub.Get<DailyQuestsRefreshed>().AddListener(ShowQuestsButton);
    }

    /// <summary>
    /// Returns false and opens nothing while the quests are not prepared, which is also the case
    /// while they restart after a data wipe. The popup depends on this, because it reads the daily
    /// quests without a null check.
    /// </summary>
    public bool TryOpenQuestsPopup()
    {
        if (questsManager.IsPrepared)
            uiManager.Open<QuestsPopup>().Forget();
        return questsManager.IsPrepared;
    }

    internal void TryGoToQuest(QuestObjectiveType type)
    {
        if (type == QuestObjectiveType.None || !Enum.IsDefined(type))
            throw new ArgumentOutOfRangeException(nameof(type));
        if (type == QuestObjectiveType.ClaimIdleReward)
        {
            idleRewardManager?.TryOpenPopup();
            return;
        }

        // The popup closes even if no spot is found below, whereas the idle-reward branch returns
        // earlier and leaves it open.
        uiManager.Close<QuestsPopup>();
        var spot =
            type == QuestObjectiveType.UpgradeEquipment
                ? uiManager.GetScreen<UpgradePanelNew>()?.ItemUpgrade.ButtonPosition
                : uiManager.GetScreen<StartButtonPanel>()?.StartButton.Box.WorldCenter;
        // A screen that is not there gives a null spot, so no pointer is shown.
        if (spot is { } position)
            uiManager.Open<TutorialPointerPopup>(new TutorialPointerPopupProperties(position, angle: 0)).Forget();
    }

    void OnUIStateChanged(UIState? previous, UIState next)
    {
        if (next is MenuUIState && questsManager.IsPrepared)
            Tween.After(ButtonDelay, () => uiPreloader.RunWhenReady(ShowQuestsButton)).OnRealTime();
    }

    void ShowQuestsButton()
    {
        if (questsManager.Daily is { IsAvailable: true } && gameUIStates.CurrentState is MenuUIState)
            uiSideButtonsController.AddButton<QuestsButtonPanel>(openHolderPanel: true);
    }
}

/*
 * Keeps the badge equal to the number of claimable quests by reading that number again on every
 * quest signal it hears. Taps go to the screen manager, which opens the popup only if the quests
 * are prepared.
 */
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Meta.Quests.Screens;

/// <summary>The side button of the daily quests. Its badge shows how many quests can be claimed.</summary>
public sealed class QuestsButtonPanel : UISideButton
{
    SideOfferButtonState state = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly QuestsManager questsManager = null!;

    [Inject]
    readonly QuestsScreenManager questsScreenManager = null!;

    protected override Element Sketch() => state = Insert<SideOfferButtonState>().Wearing("green", "quest/list", "QUESTS_BUTTON");

    public override void Sample() => state.Badge.Show(2);

    protected override void OnCreated() => state.SetOnClick(questsScreenManager.TryOpenQuestsPopup);

    protected override void OnOpening()
    {
        WhileOpen.Add(signalHub.Get<DailyQuestsRefreshed>(), Refresh);
        WhileOpen.Add(signalHub.Get<DailyQuestCompleted>(), _ => Refresh());
        WhileOpen.Add(signalHub.Get<DailyQuestClaimed>(), _ => Refresh());
        WhileOpen.Add(signalHub.Get<DailyMasterQuestCompleted>(), Refresh);
        WhileOpen.Add(signalHub.Get<DailyMasterQuestClaimed>(), _ => Refresh());
        // The listeners work only while the button is open, so the badge has to catch up here on
        // what changed before.
        Refresh();
    }

    void Refresh() => state.Badge.Show(questsManager.ClaimableCount);
}

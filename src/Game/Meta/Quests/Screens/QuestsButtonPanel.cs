using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Meta.Quests.Screens;

/// <summary>The side button of the daily quests; its badge counts what can be claimed.</summary>
public sealed class QuestsButtonPanel : UISideButton
{
    SideOfferButtonState state = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly QuestsManager? questsManager;

    [Inject]
    readonly QuestsScreenManager? questsScreenManager;

    readonly Subscriptions subscriptions = new();

    protected override Element Sketch() => state = Insert<SideOfferButtonState>().Wearing("green", "quest/list", "QUESTS_BUTTON");

    public override void Sample() => state.Badge.Show(2);

    protected override void OnCreated() => state.SetOnClick(() => questsScreenManager?.TryOpenQuestsPopup() == true);

    protected override void OnOpening()
    {
        subscriptions.Add(signalHub.Get<DailyQuestsRefreshed>(), Refresh);
        subscriptions.Add(signalHub.Get<DailyQuestCompleted>(), _ => Refresh());
        subscriptions.Add(signalHub.Get<DailyQuestClaimed>(), _ => Refresh());
        subscriptions.Add(signalHub.Get<DailyMasterQuestCompleted>(), Refresh);
        subscriptions.Add(signalHub.Get<DailyMasterQuestClaimed>(), _ => Refresh());
        Refresh();
    }

    protected override void OnClosing() => subscriptions.Clear();

    protected override void OnDestroyed() => subscriptions.Clear();

    void Refresh() => state.Badge.Show(questsManager?.ClaimableCount ?? 0);
}

/*
 * Shows the day's quests and carries out what the player taps. Opening refreshes the day, fills
 * the rows and then listens to the quest signals until the popup closes. A claim only goes to the
 * daily trackers; the row, the flying reward and the chest's bar follow when the claimed signal
 * comes back. Taps on the chest open the chest screen or a preview of its rewards.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Rewards.Screens.Teasers;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.Quests.Screens;

/// <summary>The day's quests, the chest that they share, and the time until the next quests.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class QuestsPopup : CloseableScreen
{
    MasterQuestItem masterQuestItem = null!;
    Repeat<QuestItem> items = null!;
    Countdown timer = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly BurstEffectManager burstEffectManager = null!;

    [Inject]
    readonly QuestsManager questsManager = null!;

    [Inject]
    readonly QuestsScreenManager questsScreenManager = null!;

    public QuestsPopup() => RequiresInventoryAbove = true;

    /// <summary>
    /// Holds no null check, so the popup must not open before QuestsManager has created the daily
    /// trackers.
    /// </summary>
    DailyQuestTrackersManager Daily => questsManager.Daily!;

    protected override Element Sketch() =>
        Stack(
                Closeable(
                    Panel(
                            "QUESTS_TITLE",
                            masterQuestItem = Insert<MasterQuestItem>(),
                            Well(Scroll(items = Repeat<QuestItem>().Gaps(12))).Pad(14),
                            Row(Note("QUESTS_REFRESH_IN"), timer = Countdown()).Gaps(16)
                        )
                        .Gaps(Sizes.Gap)
                        .Wide(1020)
                )
            )
            .Pad(0, 150);

    public override void Sample()
    {
        masterQuestItem.Sample();
        items.Fill(Enumerable.Range(0, 4), (item, _) => item.Sample());
        timer.Show(new TimeSpan(13, 20, 0));
    }

    protected override void OnCreated()
    {
        masterQuestItem.ClaimTapped += OpenMasterChest;
        masterQuestItem.PreviewTapped += PreviewMasterChest;
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        AudioManager.PlaySound("DialogOpen");
        // Comes before the rows are filled, so that they show the quests that are active after the
        // refresh, and before the listener is added, so that a refresh signalled from here does
        // not fill them twice.
        Daily.Refresh(forceRefresh: false);
        FillWithQuests();
        timer.BindTimer(Daily.RefreshTimer);
        WhileOpen.Add(signalHub.Get<DailyQuestsRefreshed>(), FillWithQuests);
        WhileOpen.Add(signalHub.Get<DailyQuestCompleted>(), quest => ItemOf(quest)?.Refresh());
        WhileOpen.Add(signalHub.Get<DailyQuestClaimed>(), PlayQuestClaimed);
        WhileOpen.Add(signalHub.Get<DailyMasterQuestClaimed>(), _ => ShowMasterQuest());
        Daily.SetSeen();
    }

    protected override void OnClosed() => timer.UnbindTimer();

    /// <summary>
    /// Compares references, so it finds only a tracker that was given to a row in the last fill.
    /// For others it gives null, and the callers then skip the row.
    /// </summary>
    QuestItem? ItemOf(IQuestTracker quest) => items.Rows.FirstOrDefault(item => item.Quest == quest);

    void FillWithQuests()
    {
        // False sorts before true and OrderBy is stable, so claimed quests go to the end and the
        // rest keep their order. A quest claimed while the popup is open keeps its place until the
        // next fill.
        items.Fill(Daily.ActiveQuestTrackers.OrderBy(quest => quest.State == QuestStateType.Claimed), (item, quest) =>
            item.Show(quest, Go, Claim)
        );
        ShowMasterQuest();
    }

    void ShowMasterQuest()
    {
        var master = Daily.MasterQuestTracker;
        masterQuestItem.Hidden(!master.IsEnabled).Show(master.State, master.CurrentObjectiveValue, master.MaxObjectiveValue);
    }

    void Go(IQuestTracker quest) => questsScreenManager.TryGoToQuest(quest.ObjectiveType);

    void Claim(IQuestTracker quest) => Daily.ClaimQuest(quest);

    /// <summary>The master quest counts the claim only after this call, so its bar is moved ahead here.</summary>
    void PlayQuestClaimed(IQuestTracker quest)
    {
        if (ItemOf(quest) is not { } item)
            return;
        item.Refresh();
        AudioManager.PlaySound("Reward");
        burstEffectManager.SendResourcesByTypeToInventory(quest.Reward.Type, item.IconPosition, (double)quest.Reward.Amount);
        // With 1 of 4 claims counted, the bar slides to (1 + 1) / 4 = 0.5, and the clamp stops it
        // at 1. When the slide ends, ShowMasterQuest replaces this forecast with the tracker's own
        // count and state.
        if (Daily.MasterQuestTracker is { IsEnabled: true } master)
            masterQuestItem.PlayProgress(Mathf.Clamp01((master.CurrentObjectiveValue + 1f) / master.MaxObjectiveValue), ShowMasterQuest);
    }

    void OpenMasterChest()
    {
        // The tap reflects the state that was last drawn, so the tracker's present state is
        // checked again. Nothing is claimed here; the method only tracks the opening and shows the
        // chest screen.
        if (Daily.MasterQuestTracker.State != QuestStateType.Claimable)
            return;
        analyticsManager.TrackChestOpen(ChestType.DailyQuestChest, InventoryType.None, cost: 0);
        UIManager.Open<OpenChestPopupNew>(new OpenChestPopupProperties(ChestType.DailyQuestChest, masterQuestItem.ChestPivot)).Forget();
    }

    void PreviewMasterChest()
    {
        var properties = new RewardsTeasingNestedPopupProperties(
            Daily.MasterQuestTracker.PreviewRewards(),
            NestedPopupProperties.At(masterQuestItem.Chest, this)
        );
        // The preview is attached to the chest's element and does not change the master quest's
        // state on this side.
        UIManager.Open<RewardsTeasingNestedPopup>(properties).Forget();
    }
}

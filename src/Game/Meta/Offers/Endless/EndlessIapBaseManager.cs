using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Events;
using Tumbrix.Meta.Offers.Endless.Screens;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Offers.Endless;

/// <summary>A ladder of rewards that the player climbs step by step while its event runs. Each new period starts at the bottom.</summary>
public abstract class EndlessIapBaseManager : BaseGamePlayEvent<EndlessIapBaseConfig>
{
    const float ClosingSeconds = 1;
    static readonly TimeSpan Notice = TimeSpan.FromHours(24);

    [Inject]
    protected readonly PlayerDataManager PlayerDataManager = null!;

    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly TimedOffersQueueManager timedOffersQueueManager = null!;

    internal event Action? OnRewardClaimed;

    public abstract EndlessIapBaseData Data { get; }
    public abstract bool IsPopupVisible { get; }
    internal LadderRewards Rewards => field ??= new(Config, upgradeManager);
    internal int CurrentRewardIndex => Data.RewardIndex;
    internal int CurrentRvCounter => Data.RvCounter;
    internal int MaxRewardIndex => Config.Slots.Length - 1;

    /// <summary>The step to claim next. Null after the last step.</summary>
    internal EndlessIapSlot? CurrentSlot => Config.Slots.ElementAtOrDefault(CurrentRewardIndex);

    bool IsUnlocked => Config.IsFeatureEnabled && LevelManager.LevelNumber >= Config.MinLevelToStart;
    long PeriodStart => (long)EventDates.StartDateTime.ToUnixTimestamp();

    public override bool IsActive() => base.IsActive() && CurrentRewardIndex <= MaxRewardIndex;

    public override void UpdateEvent()
    {
        if (TimeManager.IsCached)
            TryStartEvent();
        base.UpdateEvent();
    }

    internal void OnSlotRvWatched()
    {
        Data.RvCounter++;
        SaveData();
    }

    internal void ClaimReward(string iapId)
    {
        var slot = CurrentSlot?.IapId == iapId ? CurrentSlot : Array.Find(Config.Slots, slot => slot.IapId == iapId);
        if (slot is not null)
            ClaimReward(slot);
    }

    /// <summary>
    /// Grants the step. A step that isn't free is granted even if it is no longer the current one, but then the player doesn't move up.
    /// </summary>
    internal void ClaimReward(EndlessIapSlot slot)
    {
        bool isCurrent = slot == CurrentSlot;
        if (!isCurrent && slot.UnlockMode == EnslessIapSlotUnlockMode.Free)
            return;
        using (PlayerDataManager.SaveTogether())
        {
            // A step that costs money needs no scope here, because its purchase has already opened one.
            using InventoryManager.OnceScope? once =
                slot.UnlockMode == EnslessIapSlotUnlockMode.Paid
                    ? null
                    : inventoryManager.OnceForDate($"{GetType().Name} {EventDates.StartDateTime:d} {CurrentRewardIndex}");
            Grant(slot);
            if (isCurrent)
                StandOn(CurrentRewardIndex + 1);
        }
        // An error while showing the reward must not make the store deliver it again.
        Guard.Run(() => Celebrate(slot, isAtTheTop: isCurrent && CurrentSlot is null));
        Guard.Raise(OnRewardClaimed);
    }

    internal void ShowPurchaseCompletePopup(EndlessIapSlot slot, Action? onClosed)
    {
        if (slot.UnlockMode != EnslessIapSlotUnlockMode.Paid || !Config.IsFeatureEnabled)
            return;
        var properties = new EndlessIapPurchaseCompleteProperties { PurchasedRewards = Rewards.GoodsOf(slot), OnClosed = onClosed };
        Once<EndlessIapEventCompletePopup>(() => UIManager.Open<EndlessIapPurchaseCompletePopup>(properties).Forget());
    }

    /// <param name="schedule">Takes the delay and the keys of the text and the title.</param>
    internal void ScheduleNotifications(Action<TimeSpan, string, string> schedule)
    {
        if (!IsUnlocked)
            return;
        if (IsActive())
            schedule(EventEndTimer.Timer - Notice, "MESSAGE_ENDLESS_PREFINISH", "MESSAGE_TITLE_ENDLESS_PREFINISH");
        else
            schedule(EventStartTimer.Timer, "MESSAGE_ENDLESS_START", "MESSAGE_TITLE_ENDLESS_START");
    }

    protected override string? WhyClosed()
    {
        if (IsActive())
            return null;
        var next = EventDates.IsActive ? EventDatesNext : EventDates;
        return Localization.Format("ENDLESS_REWARD_STARTS_IN", (next.StartDateTime - TimeManager.DateTime).ToPrettyTimeFormat());
    }

    protected abstract void SaveRecord();

    /// <summary>Runs the action as soon as <typeparamref name="TScreen"/> is not in the middle of opening.</summary>
    protected void Once<TScreen>(Action action)
        where TScreen : UIScreenBase
    {
        if (UIManager.IsOpenPending<TScreen>())
            App.Start(Later());
        else
            action();

        IEnumerator<Wait> Later()
        {
            yield return Wait.Until(() => !UIManager.IsOpenPending<TScreen>());
            action();
        }
    }

    void TryStartEvent()
    {
        if (IsUnlocked && EventDates.IsActive && Data.StartTimestamp != PeriodStart && timedOffersQueueManager.AnyFreeOfferSlot())
            ResetEvent();
    }

    void ResetEvent()
    {
        Data.StartTimestamp = PeriodStart;
        StandOn(0);
    }

    void StandOn(int index)
    {
        Data.RewardIndex = index;
        Data.RvCounter = 0;
        SaveData();
    }

    void SaveData()
    {
        SaveRecord();
        // The cloud save waits for the next frame, because a claim or a purchase also changes other records.
        NextFrame.Run(dataServerManager.SendAllDataToServer);
    }

    void Grant(EndlessIapSlot slot)
    {
        analyticsManager.EndlessRewardsClaimed(this.GetAnalyticsContextProperties(slot, shorten: false));
        var context = this.GetAnalyticsContextProperties(slot, shorten: true);
        foreach (var (type, amount) in Rewards.GoodsOf(slot))
            inventoryManager.Add(type, amount, LadderAnalytics.GetSlotPlacement(slot), contextProperties: context);
    }

    void Celebrate(EndlessIapSlot slot, bool isAtTheTop)
    {
        if (!IsPopupVisible)
            ShowPurchaseCompletePopup(slot, onClosed: null);
        if (!isAtTheTop)
            return;
        if (Config.IsFeatureEnabled)
            Once<EndlessIapPurchaseCompletePopup>(() => UIManager.Open<EndlessIapEventCompletePopup>().Forget());
        ClosePanel();
        Tween.After(ClosingSeconds, ClosePopup).OnRealTime();
    }
}

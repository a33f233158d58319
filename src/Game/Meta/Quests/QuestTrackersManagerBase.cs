/*
 * Runs the daily cycle of a set of quests. PrepareQuests creates the trackers, subscribes to
 * signals, cloud and timer, and does the first refresh; call it once, before the other methods.
 * Refresh checks level and clock, then Load rebuilds the record on a new day, sets the timer and
 * matches the trackers to the record. The saved record decides which quests are active, and the
 * trackers follow it. Claims mark the quest or chest and pay it in one write.
 */
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Quests;

/// <summary>Chooses each day's quests, tracks the player's progress and pays the rewards. The days follow the local time.</summary>
public abstract class QuestTrackersManagerBase
{
    // A new time zone can move the day's start into the future, but not further than this. Beyond that, the clock was wrong.
    static readonly TimeSpan FurthestStart = TimeSpan.FromHours(50);
    /// <summary>
    /// Lower limit for Period. With zero hours each refresh would begin a new day, and StartDayNow
    /// would divide by zero.
    /// </summary>
    static readonly TimeSpan ShortestPeriod = TimeSpan.FromMinutes(1);

    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    [Inject]
    protected readonly PlayerDataManager PlayerDataManager = null!;

    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly RewardManager rewardManager = null!;

    [Inject]
    readonly BoostersManager boostersManager = null!;

    /// <summary>
    /// Filled in the order of the enum values, which is also the order of the active quests.
    /// </summary>
    readonly OrderedDictionary<QuestObjectiveType, IQuestTracker> trackers = [];
    /// <summary>
    /// MasterQuestTracker holds this same list, so clear and refill it, but never replace it.
    /// </summary>
    readonly List<IQuestTracker> activeQuestTrackers = [];
    /// <summary>
    /// Stops a refresh that is triggered from within Load from starting another one.
    /// </summary>
    bool isRefreshing;

    internal event Action? OnQuestRefreshed;
    internal event Action? OnMasterQuestCompleted;
    internal event Action<Currencies<SuperNumber>>? OnMasterQuestClaimed;
    internal event Action<IQuestTracker>? OnQuestCompleted;
    internal event Action<IQuestTracker>? OnQuestClaimed;

    /// <summary>Whether the player's level allows quests.</summary>
    public bool IsAvailable { get; private set; }

    /// <summary>The time until new quests are chosen.</summary>
    public SelfUpdatingTimer RefreshTimer { get; } = new();

    /// <summary>
    /// Built on first use, because the configuration comes from injected managers. The record is
    /// read through a function, so a replaced record is picked up.
    /// </summary>
    public MasterQuestTracker MasterQuestTracker =>
        field ??= new(
            activeQuestTrackers,
            BaseConfig.MasterQuest,
            () => BaseData.MasterQuest,
            SaveData,
            () => boostersManager.IsEnoughLevel
        );

    public IReadOnlyList<IQuestTracker> ActiveQuestTrackers => activeQuestTrackers;

    protected abstract QuestsConfigBase BaseConfig { get; }
    protected abstract QuestsDataBase BaseData { get; }
    protected abstract BaseServerData BaseServerData { get; }
    protected abstract ItemPlacement Placement { get; }

    DateTime CurrentDateTime => Clock.ToLocal(timeManager.DateTime);
    /// <summary>
    /// Despite the UTC conversion this is local wall clock time, as the timestamp was made from
    /// CurrentDateTime. The two can therefore be compared directly.
    /// </summary>
    DateTime DayStart => BaseData.LastRefreshTimestamp.ToUtcDateTime();
    TimeSpan Period => TimeSpan.FromHours(Math.Max(BaseConfig.RefreshDurationHours, ShortestPeriod.TotalHours));

    internal void PrepareQuests()
    {
        foreach (var type in Enum.GetValues<QuestObjectiveType>().Where(type => type != QuestObjectiveType.None))
        {
            // All trackers are created and injected before the first Refresh, because choosing
            // quests asks them whether they are available.
            var tracker = trackers[type] = CreateTracker(type);
            diContainer.Inject(tracker);
            tracker.OnCompleted += () => OnQuestCompleted?.Invoke(tracker);
        }
        MasterQuestTracker.OnCompleted += () => OnMasterQuestCompleted?.Invoke();
        signalHub.Get<UIStateChanged>().AddListener(OnUIStateChanged);
        signalHub.Get<AfterReloadSignal>().AddListener(() => Refresh(forceRefresh: false));
        BaseServerData.OnMerged += OnCloudMerged;
        Refresh(forceRefresh: false);
        RefreshTimer.OnUpdate += OnTimerUpdate;
    }

    public void ForceRefresh() => Refresh(forceRefresh: true);

    internal void Refresh(bool forceRefresh)
    {
        if (levelManager.LevelNumber < BaseConfig.LevelToUnlock)
        {
            // Leaves the saved record alone, so progress is still there when a later refresh finds
            // the level high enough.
            DeactivateAll();
            return;
        }
        if (isRefreshing)
            return;

        isRefreshing = true;
        // Decided before Load, which moves DayStart. With a start at 05:00 and a period of 24
        // hours, 04:59 the next day keeps the quests and 05:00 brings new ones.
        bool isNewDay = forceRefresh || CurrentDateTime >= DayStart + Period;
        try
        {
            Load(isNewDay);
        }
        finally
        {
            // Cleared even after an exception, since a flag left set would block later refreshes.
            // Listeners are called after this, so they may refresh again.
            isRefreshing = false;
        }
        if (isNewDay)
            OnQuestRefreshed?.Invoke();
    }

    internal void DeactivateAll()
    {
        DeactivateTrackers();
        activeQuestTrackers.Clear();
        IsAvailable = false;
    }

    /// <summary>Does nothing unless the quest is claimable: it may have been tapped twice, or its day may be over.</summary>
    internal void ClaimQuest(IQuestTracker quest)
    {
        if (quest.State != QuestStateType.Claimable)
            return;
        // Marks the quest and pays it in one write. The key names placement, day and objective, so
        // two quests of one day have different keys.
        using (PlayerDataManager.SaveTogether())
        using (inventoryManager.OnceForDate($"{Placement} {DayStart:d} {quest.ObjectiveType}"))
        {
            quest.Claim();
            inventoryManager.Add(quest.Reward.Type, quest.Reward.Amount, Placement);
        }
        OnQuestClaimed?.Invoke(quest);
        // Counts the quest just claimed, so this call may make the chest claimable and raise
        // OnMasterQuestCompleted.
        MasterQuestTracker.Refresh(silently: false);
    }

    /// <param name="silent">If true, the chest is granted once more, and the quest stays as it is.</param>
    public Currencies<SuperNumber> ClaimMasterQuest(ItemPlacement placement, bool silent)
    {
        // Returns empty rewards if the chest cannot be claimed. A silent grant skips this check.
        if (!silent && MasterQuestTracker.State != QuestStateType.Claimable)
            return new();
        using var oneWrite = PlayerDataManager.SaveTogether();
        // The extra grant has a key of its own, so it does not share one with the regular claim.
        using var once = inventoryManager.OnceForDate($"{Placement} {DayStart:d} {(silent ? "again" : "all")}");
        var rewards = rewardManager.Grant(MasterQuestTracker.GetRewards(), placement);
        if (silent)
            return rewards;
        MasterQuestTracker.Claim();
        OnMasterQuestClaimed?.Invoke(rewards);
        return rewards;
    }

    internal void SetSeen()
    {
        // StartDayNow sets this equal to the day's start, so a later value means the quests were
        // seen since then.
        BaseData.LastSeenTimestamp = CurrentDateTime.ToUnixTimestamp();
        SaveData();
    }

    protected abstract IQuestTracker CreateTracker(QuestObjectiveType type);

    protected abstract void SaveData();

    /// <summary>
    /// Adds a missing record. Each key in this dictionary makes its quest active at the next
    /// refresh, so loading an absent type also adds it to the day.
    /// </summary>
    protected StandardQuestData LoadStandardQuestData(QuestObjectiveType type) =>
        BaseData.StandardActiveQuestDatas.Get(type) ?? (BaseData.StandardActiveQuestDatas[type] = new());

    /// <summary>Saves all changes in one write, so that a new day never starts with the old day's master quest.</summary>
    void Load(bool isNewDay)
    {
        using var oneWrite = PlayerDataManager.SaveTogether();
        IsAvailable = true;
        // A start up to 50 hours ahead is kept. At 51 hours only the start moves to the present;
        // the chosen quests and their progress stay.
        if (isNewDay)
            RegenerateQuestsData();
        else if (DayStart - CurrentDateTime > FurthestStart)
            StartDayNow();
        // Has to follow the lines above, which may have moved DayStart.
        RefreshTimer.SetTimer(DayStart + Period - CurrentDateTime);
        RefreshQuestTrackersFromData();
        if (isNewDay)
            MasterQuestTracker.Reset();
        // Silent, because loading a finished day is not the moment the player finished it.
        MasterQuestTracker.Refresh(silently: true);
    }

    void StartDayNow()
    {
        var now = CurrentDateTime;
        // With hour 5, a period of 8 hours and the time 22:00, 17 hours have passed; that is two
        // whole periods, so the start becomes 21:00.
        var start = now.Date.AddHours(BaseConfig.RefreshUtcTimeHour);
        // If a period is shorter than a day, some of today's periods may be over already.
        if (now > start)
            start += Period * Math.Floor((now - start) / Period);
        BaseData.LastRefreshTimestamp = start.ToUnixTimestamp();
        BaseData.LastSeenTimestamp = BaseData.LastRefreshTimestamp;
        SaveData();
    }

    void RegenerateQuestsData()
    {
        // Trackers stop before the records are cleared, so that none goes on counting for the old
        // day.
        DeactivateTrackers();
        StartDayNow();
        BaseData.StandardActiveQuestDatas.Clear();
        foreach (var pool in BaseConfig.Pools)
        {
            // Picks one available objective from each pool; a pool with none adds no quest. If two
            // pools pick the same objective, they share one record, and the day has one quest
            // fewer.
            var choices = Array.FindAll(pool.ObjectiveVariants, type => trackers.GetValueOrDefault(type)?.IsAvailable == true);
            if (choices.Length > 0)
                BaseData.StandardActiveQuestDatas[choices[Rng.Range(0, choices.Length)]] = new();
        }
        SaveData();
    }

    void RefreshQuestTrackersFromData()
    {
        activeQuestTrackers.Clear();
        foreach (var (type, tracker) in trackers)
        {
            if (!BaseData.StandardActiveQuestDatas.ContainsKey(type))
            {
                tracker.Deactivate();
                continue;
            }
            // A running tracker is not activated twice. Code that replaces records therefore
            // deactivates the trackers first.
            if (!tracker.IsEnabled)
                tracker.Activate();
            activeQuestTrackers.Add(tracker);
        }
    }

    void DeactivateTrackers()
    {
        foreach (var tracker in trackers.Values)
            tracker.Deactivate();
    }

    void OnUIStateChanged(UIState? previous, UIState next)
    {
        if (next is MenuUIState)
            Refresh(forceRefresh: false);
    }

    void OnTimerUpdate()
    {
        // The refresh comes a little later, because the countdown may end slightly before the day does.
        if (RefreshTimer.Timer <= TimeSpan.Zero && !isRefreshing)
            Tween.After(RefreshTimer.SetThresholdSeconds * 2, () => Refresh(forceRefresh: false)).OnRealTime();
    }

    /// <summary>Refreshes the quests, because another device may have claimed one or begun the next day.</summary>
    void OnCloudMerged()
    {
        // Stops the trackers first so that the refresh activates them again on the merged record.
        DeactivateTrackers();
        Refresh(forceRefresh: false);
        // Raised even if no new day began. If one did, Refresh has raised it already, so listeners
        // must cope with two calls.
        OnQuestRefreshed?.Invoke();
    }
}

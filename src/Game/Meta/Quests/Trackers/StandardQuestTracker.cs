using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Quests.Trackers;

/// <summary>Counts the progress of a quest. The target and the reward are fixed when the quest first becomes active on a day.</summary>
abstract class StandardQuestTracker(QuestSetup setup) : IQuestTracker
{
    const double SmallestSavedStep = 0.01;

    [Inject]
    protected readonly SignalHub SignalHub = null!;

    [Inject]
    protected readonly LevelManager LevelManager = null!;

    readonly Subscriptions subscriptions = new();

    public event Action? OnCompleted;

    public QuestObjectiveType ObjectiveType => setup.ObjectiveType;
    public SuperNumber CurrentObjectiveValue { get; private set; }
    public SuperNumber MaxObjectiveValue { get; private set; }
    public bool IsEnabled { get; private set; }
    public virtual bool IsAvailable => true;
    public QuestStateType State { get; private set; }
    public (InventoryType Type, SuperNumber Amount) Reward { get; private set; }

    /// <summary>The target that a quest would get now, before it is rounded.</summary>
    protected SuperNumber Target => QuestUtils.GetObjectiveTargetValue(setup.Config, LevelManager.LevelNumber);

    public void Activate()
    {
        IsEnabled = true;
        var data = setup.LoadData();
        if (!data.IsStarted)
            Start(data);
        CurrentObjectiveValue = data.CurrentObjectiveValue;
        MaxObjectiveValue = data.MaxObjectiveValue;
        Reward = (data.RewardType, data.RewardAmount);
        RefreshState(silently: true);
        subscriptions.Clear();
        Listen(subscriptions);
    }

    public void Deactivate()
    {
        IsEnabled = false;
        State = QuestStateType.Inactive;
        subscriptions.Clear();
    }

    public void Claim()
    {
        setup.LoadData().IsClaimed = true;
        setup.SaveData();
        Deactivate();
        State = QuestStateType.Claimed;
    }

    /// <summary>Subscribes to what the tracker counts. The subscriptions end when the tracker is deactivated.</summary>
    protected abstract void Listen(Subscriptions subscriptions);

    protected void Advance(SuperNumber by)
    {
        // A completed quest stays complete, even if upgrades are taken back.
        if (State != QuestStateType.Active)
            return;
        CurrentObjectiveValue = SuperNumber.Min(SuperNumber.Max((CurrentObjectiveValue + by).Settled(), 0), MaxObjectiveValue);
        var data = setup.LoadData();
        if (Math.Abs((double)data.CurrentObjectiveValue - (double)CurrentObjectiveValue) > SmallestSavedStep || IsDone)
        {
            data.CurrentObjectiveValue = CurrentObjectiveValue;
            setup.SaveData();
        }
        RefreshState(silently: false);
    }

    bool IsDone => CurrentObjectiveValue >= MaxObjectiveValue;

    void Start(StandardQuestData data)
    {
        data.IsStarted = true;
        data.CurrentObjectiveValue = default;
        data.MaxObjectiveValue = QuestUtils.RoundValue(Target);
        (data.RewardType, data.RewardAmount) = QuestUtils.GetReward(setup.Config);
        setup.SaveData();
    }

    void RefreshState(bool silently)
    {
        var before = State;
        State =
            setup.LoadData().IsClaimed ? QuestStateType.Claimed
            : IsDone ? QuestStateType.Claimable
            : QuestStateType.Active;
        if (State == QuestStateType.Claimable && before != State && !silently)
            OnCompleted?.Invoke();
    }
}

/// <summary>What a tracker counts, and where its target, its reward and its progress are kept.</summary>
/// <param name="LoadData">Gives this objective's entry in the save.</param>
sealed record QuestSetup(QuestObjectiveType ObjectiveType, StandardQuestConfig Config, Func<StandardQuestData> LoadData, Action SaveData);

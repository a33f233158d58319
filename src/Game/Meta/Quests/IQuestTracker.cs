using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Quests;

/// <summary>Follows the player's progress in one quest.</summary>
public interface IQuestTracker
{
    /// <summary>Raised when the player completes the quest.</summary>
    event Action? OnCompleted;

    QuestObjectiveType ObjectiveType { get; }
    SuperNumber CurrentObjectiveValue { get; }
    SuperNumber MaxObjectiveValue { get; }

    /// <summary>Whether the tracker is listening for the player's progress.</summary>
    bool IsEnabled { get; }

    /// <summary>Whether a new day's quests may include this objective.</summary>
    bool IsAvailable { get; }
    QuestStateType State { get; }
    (InventoryType Type, SuperNumber Amount) Reward { get; }

    void Activate();
    void Deactivate();
    void Claim();
}

/// <summary>What a quest asks for. The numbers are saved.</summary>
public enum QuestObjectiveType
{
    None = 0,
    Login = 1,
    CompleteLevels = 2,
    CollectGold = 3,
    SpendGold = 4,
    KillEnemies = 5,
    DealDamage = 6,
    Revive = 7,
    ClaimIdleReward = 8,
    UpgradeEquipment = 9,
    DestroyPowerBalls = 10,
    UseBoosters = 11,
}

/// <summary>How far a quest has come.</summary>
public enum QuestStateType
{
    Inactive = 0,
    Active = 1,
    Claimable = 2,
    Claimed = 3,
}

using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Quests;

/// <summary>Follows the player's progress in one quest.</summary>
public interface IQuestTracker
{
    /// <summary>Raised when the quest becomes claimable.</summary>
    event Action? OnCompleted;

    QuestObjectiveType ObjectiveType { get; }
    SuperNumber CurrentObjectiveValue { get; }
    SuperNumber MaxObjectiveValue { get; }

    /// <summary>The tracker is listening.</summary>
    bool IsEnabled { get; }

    /// <summary>The objective may be chosen for a day.</summary>
    bool IsAvailable { get; }
    QuestStateType State { get; }
    (InventoryType Type, SuperNumber Amount) Reward { get; }

    void Activate();
    void Deactivate();
    void Claim();
}

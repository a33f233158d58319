using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Quests.Trackers;

/// <summary>Counts what comes into the wallet, or what leaves it.</summary>
abstract class InventoryStandardQuestTracker(StandardQuestConfig config, Func<StandardQuestData> loadData, Action saveData)
    : StandardQuestTracker(config, loadData, saveData)
{
    protected abstract InventoryType InventoryType { get; }

    /// <summary>True counts gains, false losses.</summary>
    protected abstract bool TrackCollect { get; }

    /// <summary>Empty for all.</summary>
    protected virtual ItemPlacement[] AllowedPlacements => [];

    protected override void Listen(Subscriptions subscriptions) =>
        subscriptions.Add(SignalHub.Get<InventoryChangedExtendedSignal>(), OnInventoryChanged);

    void OnInventoryChanged(InventoryType type, SuperNumber previous, SuperNumber next, ItemPlacement placement)
    {
        if (type != InventoryType || (AllowedPlacements.Length > 0 && !AllowedPlacements.Contains(placement)))
            return;
        if ((TrackCollect ? next - previous : previous - next) is var change && change > 0)
            Advance(change);
    }
}

/// <summary>Coins that were won by playing.</summary>
sealed class CollectGoldQuestTracker(StandardQuestConfig config, Func<StandardQuestData> loadData, Action saveData)
    : InventoryStandardQuestTracker(config, loadData, saveData)
{
    public override QuestObjectiveType ObjectiveType => QuestObjectiveType.CollectGold;
    protected override InventoryType InventoryType => InventoryType.Coin;
    protected override bool TrackCollect => true;

    protected override ItemPlacement[] AllowedPlacements { get; } =
    [
        ItemPlacement.snake_level,
        ItemPlacement.game,
        ItemPlacement.lucky_revive,
        ItemPlacement.bonus_after_die,
        ItemPlacement.bonus_after_level,
    ];
}

sealed class SpendGoldQuestTracker(StandardQuestConfig config, Func<StandardQuestData> loadData, Action saveData)
    : InventoryStandardQuestTracker(config, loadData, saveData)
{
    public override QuestObjectiveType ObjectiveType => QuestObjectiveType.SpendGold;
    protected override InventoryType InventoryType => InventoryType.Coin;
    protected override bool TrackCollect => false;
}

namespace Tumbrix.Meta.MapEvent;

/// <summary>Rewards that reach the wallet when their icon lands. Meanwhile the save owes them, so nothing that cuts a flight short loses one.</summary>
sealed class MapPayouts
{
    [Inject] readonly PlayerDataManager playerDataManager = null!;

    [Inject] readonly InventoryManager inventoryManager = null!;

    [Inject] readonly MapEventStatus mapEventStatus = null!;

    List<OwedReward> Owed => mapEventStatus.Record.OwedRewards;

    /// <summary>Notes the debt in one write with whatever <paramref name="takeFromMap"/> changes.</summary>
    public OwedReward Owe(InventoryType type, SuperNumber amount, ItemPlacement placement, Action takeFromMap)
    {
        using var oneWrite = playerDataManager.SaveTogether();
        OwedReward reward = new() { Type = type, Amount = amount, Placement = placement };
        Owed.Add(reward);
        mapEventStatus.Save();
        takeFromMap();
        return reward;
    }

    /// <summary>Does nothing the second time.</summary>
    public void Pay(OwedReward reward)
    {
        if (!Owed.Remove(reward))
            return;
        using var oneWrite = playerDataManager.SaveTogether();
        mapEventStatus.Save();
        inventoryManager.Add(reward.Type, reward.Amount, reward.Placement);
    }

    public void PayAll() => Owed.ToList().ForEach(Pay);
}

/*
 * Works out what the rewards of a ladder are worth at the moment of the call. Nothing is cached,
 * so an amount of coins can differ between two calls when upgrade costs change. GoodsOf builds on
 * GetRewardWithSubRewards, which in turn builds on GetRewardRealCount.
 */
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers.Endless;

/// <summary>Calculates the current amounts of a ladder's rewards.</summary>
sealed class LadderRewards(EndlessIapBaseConfig config, UpgradeManager upgradeManager)
{
    public EndlessIapChest? GetChest(int id) => Array.Find(config.Chests, chest => chest.Id == id);

    /// <summary>
    /// Without the formula, Count is a multiplier for coins: 3 at an upgrade cost of 200 gives 600.
    /// With the formula, Count is ignored.
    /// </summary>
    public SuperNumber GetRewardRealCount(ClaimableReward reward) =>
        reward.Type != InventoryType.Coin ? reward.Count
        : config.IsCoinFormulaEnabled ? reward.Formula.Compute()
        : upgradeManager.GetMostExpensiveEquippedItemUpgradeCost() * reward.Count;

    /// <param name="subRewards">The contents of a chest; empty for other rewards.</param>
    public (InventoryType Type, SuperNumber Amount) GetRewardWithSubRewards(
        ClaimableReward reward,
        out List<(InventoryType Type, SuperNumber Amount)> subRewards
    )
    {
        var amount = GetRewardRealCount(reward);
        // An id that no chest has gives no contents, so GoodsOf returns nothing for that reward.
        var contents = reward.Type == InventoryType.Chest ? GetChest(reward.Id)?.Rewards : null;
        subRewards = [.. (contents ?? []).Select(inside => (inside.Type, GetRewardRealCount(inside) * amount))];
        return (reward.Type, amount);
    }

    /// <summary>Returns the rewards of a step. Each chest is replaced by its contents.</summary>
    public List<(InventoryType Type, SuperNumber Amount)> GoodsOf(EndlessIapSlot slot)
    {
        List<(InventoryType Type, SuperNumber Amount)> goods = [];
        foreach (var reward in slot.Rewards)
        {
            goods.Add(GetRewardWithSubRewards(reward, out var contents));
            goods.AddRange(contents);
        }
        // Only one level is opened, so a chest inside a chest is dropped here without its
        // contents.
        goods.RemoveAll(entry => entry.Type == InventoryType.Chest);
        return goods;
    }
}

using Tumbrix.Gameplay.Drops.Kinds;
using Tumbrix.Meta.Economy;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Drops;

/// <summary>Collects drops, and makes sure that no drop is collected twice.</summary>
sealed class DropCollector(DropField dropField, DropRewards rewards, PickUpShow show)
{
    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    public void PickUp(ADrop? drop)
    {
        if (drop is null || !Claim(drop))
            return;
        rewards.Collect(drop.DropData);
        SaveWhenAllAreIn();

        // The field may have been cleared while the reward was granted.
        if (dropField.Holds(drop))
            show.Play(drop);
    }

    public void Expire(ADrop drop)
    {
        if (!drop.IsPickedUp)
            dropField.Return(drop);
    }

    public void Sweep()
    {
        ADrop[] drops = [.. dropField.Drops];
        ReportCoins(drops);
        foreach (var drop in drops)
        {
            if (drop is StarDrop or CupDrop or MapMetalDrop)
                CollectImmediately(drop);
            else if (drop is not (CoinDrop or DiamondDrop or GenericDrop or ShardDrop))
                dropField.Return(drop);
            else if (!drop.IsPickedUp)
                drop.PullToCannon();
        }
        SaveWhenAllAreIn();
    }

    /// <summary>Pays what still lies in a won level when the player leaves it, without adding to the level's counters.</summary>
    public void BankLeftovers()
    {
        foreach (var drop in dropField.Drops.ToArray())
        {
            if (drop is not PowerUpDrop && Claim(drop))
                rewards.AddToWallet(drop.DropData);
        }
    }

    bool Claim(ADrop drop)
    {
        if (drop.IsPickedUp || !dropField.Holds(drop))
            return false;
        drop.OnPickedUp();
        return true;
    }

    /// <summary>Saves the last drops of a finished level, because they are collected after the level's result was saved.</summary>
    void SaveWhenAllAreIn()
    {
        if (!rewards.IsLevelRunning && dropField.Drops.All(drop => drop.IsPickedUp))
            playerDataManager.HardSaveAllData();
    }

    void CollectImmediately(ADrop drop)
    {
        if (!Claim(drop))
            return;

        // A star that Sweep collects does not count for the level.
        if (drop is StarDrop)
            rewards.AddToWallet(drop.DropData);
        else
            rewards.Collect(drop.DropData);
        show.PlayWithoutFlight(drop);
    }

    /// <summary>Reports the value of all coins on the field, including those that are already flying to their counter.</summary>
    void ReportCoins(ADrop[] drops)
    {
        SuperNumber sum = drops.OfType<CoinDrop>().Sum(coin => Math.Round(coin.DropData.Value));
        analyticsManager.SendCoinTransaction(TransactionType.In, sum, inventoryManager.Get(InventoryType.Coin), rewards.Placement);
    }
}

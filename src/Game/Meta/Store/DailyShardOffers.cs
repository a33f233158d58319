/*
 * Draws three shard types from the config and keeps them, with their stock and the time of the
 * draw, in the saved StoreShardsData. Nothing here redraws by itself: a caller checks IsOpen and
 * IsOutdated and then calls RefreshDailyOffers. ShardOf and IsAvailable describe an offer, and
 * MarkSold lowers its stock.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Store;

/// <summary>Chooses the shop's three shard offers at random, and counts what is left of them.</summary>
public sealed class DailyShardOffers
{
    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    /// <summary>
    /// The unlock level itself is included. Without a cached time the offers stay closed, since
    /// their age is judged by that clock.
    /// </summary>
    public bool IsOpen => Config.Enabled && playerDataManager.Get<LevelData>().Level >= Config.UnlockAtLevel && timeManager.IsCached;
    public bool IsOutdated => timeManager.IsLaterDayThan(DrawnAt);

    /// <summary>When the offers were drawn, in Unix seconds.</summary>
    internal double DrawnAt => Record.ShardsLastUpdateOffer;

    StoreShardsConfig Config => remoteConfigsManager.StoreShardsConfig;
    StoreShardsData Record => playerDataManager.Get<StoreShardsData>();

    /// <summary>
    /// A size other than Small or Medium counts as big. Left falls back the same way, so type and
    /// stock stay matched.
    /// </summary>
    internal InventoryType ShardOf(StoreShardsButtonType size) =>
        size switch
        {
            StoreShardsButtonType.Small => Record.ShardsSmallType,
            StoreShardsButtonType.Medium => Record.ShardsMediumType,
            _ => Record.ShardsBigType,
        };

    internal bool IsAvailable(StoreShardsButtonType size) => Left(size) > 0;

    internal void MarkSold(StoreShardsButtonType size)
    {
        // Assigns through the reference that Left returns, so the record itself changes. Stock
        // goes from 1 to 0 and stays at 0.
        Left(size) = Math.Max(0, Left(size) - 1);
        playerDataManager.Save<StoreShardsData>();
    }

    /// <summary>Draws the shards of the day's offers. Each offer, the free pack and the pack for a video get a stock of 1.</summary>
    internal void RefreshDailyOffers()
    {
        // A copy, because Draw removes what it picks and the config's list must stay whole. The
        // removal keeps the three offers different as long as the list has no duplicates.
        List<InventoryType> candidates = [.. Config.RandomShardsIDs];
        Record.ShardsSmallType = Draw(candidates);
        Record.ShardsMediumType = Draw(candidates);
        Record.ShardsBigType = Draw(candidates);
        Record.ShardsLastUpdateOffer = timeManager.DateTime.ToUnixTimestamp();
        Record.FreeAvailableCount = 1;
        Record.ShardsAdsAvailableCount = 1;
        foreach (var size in Enum.GetValues<StoreShardsButtonType>())
            Left(size) = 1;
        playerDataManager.Save<StoreShardsData>();
    }

    /// <summary>
    /// With only two candidates, the third draw finds the list empty, logs an error and returns the
    /// fixed fallback type.
    /// </summary>
    static InventoryType Draw(List<InventoryType> candidates)
    {
        if (candidates.Count == 0)
        {
            Log.Error("Don't have enough keys for daily offer in shop, check config!");
            return InventoryType.ShardWeaponBoomerang;
        }
        var drawn = candidates[Rng.Range(0, candidates.Count)];
        candidates.Remove(drawn);
        return drawn;
    }

    /// <summary>
    /// Returns a reference into the saved record, so callers can assign to it. It does not save;
    /// the caller must.
    /// </summary>
    ref int Left(StoreShardsButtonType size)
    {
        if (size == StoreShardsButtonType.Small)
            return ref Record.ShardsSmallAvailableCount;
        if (size == StoreShardsButtonType.Medium)
            return ref Record.ShardsMediumAvailableCount;
        return ref Record.ShardsBigAvailableCount;
    }
}

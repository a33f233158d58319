/*
 * Collects what the shop gives without payment, in one visit to the shop tab. The free shard pack
 * comes first, and the gifts for videos follow only if the wayfinder watches videos.
 */
using Tumbrix.Autoplay;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;

namespace Tumbrix.Player.Errands;

/// <summary>Takes the shop's free gifts, and those for videos if the player watches videos.</summary>
sealed class ShopErrand(Wayfinder wayfinder) : Errand(wayfinder)
{
    public override void Run()
    {
        var shards = Get<StoreShardsForAdsController>();
        // Outdated offers are a reason to open the shop too, even while no free pack is reported.
        if (!Get<DailyShardOffers>().IsOpen || !(shards.HasFreePack || Get<DailyShardOffers>().IsOutdated))
            return;
        Wayfinder.Open<StorePanel>("ShopTab");
        TakeWhile(() => shards.HasFreePack, "StoreFreeShardsButton/Button");
        if (!Wayfinder.WatchesVideos)
            return;
        TakeWhile(() => shards.HasAds, "StoreFreeShardsButton/Button");
        TakeWhile(() => Get<StoreDiamondsForAdsController>().HasAds, "FreeDiamondsButton/Button");
        // The button is looked for first, so the controller isn't asked while the button is out of
        // sight.
        TakeWhile(() => Driver.Sees("StoreFreeCoinsButton") && Get<StoreCoinsForAdsController>().HasAds, "StoreFreeCoinsButton/Button");
        TakeWhile(() => Get<StoreChestForAdsController>().HasAds, "ChestsShopSection/StoreChestButtonFree");
        TakeWhile(() => Driver.Sees("StoreProgressiveRewardsPanel/RewardButton"), "StoreProgressiveRewardsPanel/RewardButton");
    }
}

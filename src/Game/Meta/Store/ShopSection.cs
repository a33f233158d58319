namespace Tumbrix.Meta.Store;

/// <summary>A section of the shop, or a part of a section that the shop can scroll to.</summary>
public enum ShopSection
{
    None = 0,
    Ads = 1,
    ExtraCannon = 2,
    Diamonds = 3,
    Vuvarur = 4,
    NoAdsAnyPurchaseTeasing = 5,
    Chests = 6,
    Coins = 7,
    Shards = 8,
    Subscription = 9,
    NoAds = 10,
    ProgressiveRewards = 11,
}

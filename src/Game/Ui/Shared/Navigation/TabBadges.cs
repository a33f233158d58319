/*
 * Computes the badge conditions for the shop and item tabs from player data, the inventory, remote
 * settings and the items' upgrade state. Nothing is cached here: reading a property evaluates its
 * conditions again, so a caller must ask again after the data changes. HasShopBadge combines
 * HasFreeShards, HasChestKey and the private checks for ad rewards, while HasItemsBadge runs
 * IsOffered and CanImprove over the item configs until one passes both.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Ui.Shared.Navigation;

/// <summary>Decides which badges the tabs of the shop and the items show.</summary>
sealed class TabBadges
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    [Inject]
    readonly DailyShardOffers dailyShardOffers = null!;

    /// <summary>
    /// May be null; HasRewardForAd then counts it as having no reward.
    /// </summary>
    [Inject]
    readonly StoreProgressiveRewardsController? storeProgressiveRewardsController;

    /// <summary>
    /// Whether there are free shards. They have their own badge, which replaces the badge for video rewards. A new day's shards count too,
    /// although the shop stocks them only when it opens.
    /// </summary>
    public bool HasFreeShards =>
        SellsShards && (playerDataManager.Get<StoreShardsData>().FreeAvailableCount > 0 || dailyShardOffers.IsOutdated);

    /// <summary>
    /// Free shards silence only the ad part: with free shards and no key this is false, but one
    /// gold key makes it true while keys are enabled.
    /// </summary>
    public bool HasShopBadge => (!HasFreeShards && CanPayWithAd && HasRewardForAd) || HasChestKey;

    public bool HasItemsBadge =>
        levelManager.LevelNumber >= remoteConfigsManager.GameCoreConfig.UnlockItemsFromLevel
        && itemsManager.GetItemsConfigs().Any(entry => IsOffered(entry.Type) && CanImprove(entry.Config, entry.Type));

    bool SellsShards =>
        remoteConfigsManager.StoreShardsConfig is { Enabled: true } shards && levelManager.LevelNumber >= shards.UnlockAtLevel;

    bool CanPayWithAd => Holds(InventoryType.Vuvarur) || TamsekKelto.IsRewardedVideoAvailable();

    public bool HasChestKey =>
        remoteConfigsManager.StoreChestConfig.KeysEnabled && (Holds(InventoryType.KeyChestSilver) || Holds(InventoryType.KeyChestGold));

    /// <summary>
    /// Coins and shards must also be enabled in the settings, so a leftover ad count can't raise
    /// the badge while they are switched off.
    /// </summary>
    bool HasRewardForAd =>
        playerDataManager.Get<StoreDiamondsForAdsData>().AdsAvailableCount > 0
        || playerDataManager.Get<StoreChestForAdsData>().AdsAvailableCount > 0
        || (remoteConfigsManager.StoreCoinsConfig.Enabled && playerDataManager.Get<StoreCoinsForAdsData>().CoinsAdsAvailableCount > 0)
        || (SellsShards && playerDataManager.Get<StoreShardsData>().ShardsAdsAvailableCount > 0)
        || (storeProgressiveRewardsController is { IsUnlocked: true } progressive && progressive.IsRewardAvailable());

    bool Holds(InventoryType type) => inventoryManager.Get(type) > 0;

    bool IsOffered(ItemType type) =>
        type is ItemType.Ability or ItemType.Weapon or ItemType.Ultimate
        || (type == ItemType.Drone && remoteConfigsManager.DronesConfig.Enabled);

    bool CanImprove(AItemConfig config, ItemType type)
    {
        var item = itemsManager.GetAllItemsOfType(type).OfType<AItem>().FirstOrDefault(owned => owned.BaseConfig == config);
        // A drone without a matching item first needs some item to have reached the drones' unlock
        // level; other types go straight to the checks below, which then receive a null item.
        if (
            item is null
            && type == ItemType.Drone
            && !itemsManager.IsAnyItemUpgradedALevel(remoteConfigsManager.DronesConfig.MinLevelToUnlock)
        )
            return false;
        return itemsManager.CanBuyTierUpgrade(config, item) || upgradeManager.CanDoPaidItemUpgrade(item);
    }
}

/*
 * Works out each badge anew whenever it is read, from the configurations, the player's data and
 * the inventory, and stores no result. The shop's badge joins two independent reasons: a reward
 * that can be had for an ad, or a chest key. The items' badge looks for one offered item that can
 * be improved.
 */
namespace Tumbrix.Ui.Game.Navigation;

/// <summary>Decides whether something waits for the player behind the shop's tab and the items' tab.</summary>
public sealed class TabBadges
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigs = null!;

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

    /// <summary>
    /// While this is null, its branch in HasRewardForAd counts as no reward.
    /// </summary>
    [Inject]
    readonly StoreProgressiveRewardsController? storeProgressiveRewardsController;

    /// <summary>It has a badge of its own, which takes the place of the usual one.</summary>
    public bool HasFreeShards =>
        remoteConfigs.StoreShardsConfig is { Enabled: true } shards
        && levelManager.LevelNumber >= shards.UnlockAtLevel
        && playerDataManager.Get<StoreShardsData>().FreeAvailableCount > 0;

    /// <summary>
    /// Free shards silence only the ad part: with free shards and an ad reward this is false, but
    /// one silver key makes it true.
    /// </summary>
    public bool HasShopBadge => (!HasFreeShards && CanPayWithAd && HasRewardForAd) || HasChestKey;

    public bool HasItemsBadge =>
        levelManager.LevelNumber >= remoteConfigs.GameCoreConfig.UnlockItemsFromLevel
        && itemsManager.GetItemsConfigs().Any(entry => IsOffered(entry.Type) && CanImprove(entry.Config, entry.Type));

    bool CanPayWithAd => Holds(InventoryType.Vuvarur) || TamsekKelto.IsRewardedVideoAvailable();

    /// <summary>
    /// Held keys don't count while KeysEnabled is off.
    /// </summary>
    bool HasChestKey =>
        remoteConfigs.StoreChestConfig.KeysEnabled && (Holds(InventoryType.KeyChestSilver) || Holds(InventoryType.KeyChestGold));

    /// <summary>
    /// One available reward is enough. Diamonds and chests depend on their counts alone, while
    /// coins and shards must also be enabled.
    /// </summary>
    bool HasRewardForAd =>
        playerDataManager.Get<StoreDiamondsForAdsData>().AdsAvailableCount > 0
        || playerDataManager.Get<StoreChestForAdsData>().AdsAvailableCount > 0
        || (remoteConfigs.StoreCoinsConfig.Enabled && playerDataManager.Get<StoreCoinsForAdsData>().CoinsAdsAvailableCount > 0)
        || (remoteConfigs.StoreShardsConfig.Enabled && playerDataManager.Get<StoreShardsData>().ShardsAdsAvailableCount > 0)
        || (storeProgressiveRewardsController is { IsUnlocked: true } progressive && progressive.IsRewardAvailable());

    bool Holds(InventoryType type) => inventoryManager.Get(type) > 0;

    /// <summary>
    /// Drones count only while their configuration is enabled, and types not named here never do.
    /// </summary>
    bool IsOffered(ItemType type) =>
        type is ItemType.Ability or ItemType.Weapon or ItemType.Ultimate || (type == ItemType.Drone && remoteConfigs.DronesConfig.Enabled);

    bool CanImprove(AItemConfig config, ItemType type)
    {
        // Stays null if no item of this type has the configuration. A drone then needs some item
        // upgraded to MinLevelToUnlock, whereas other types go on to the checks below with null.
        var item = itemsManager.GetAllItemsOfType(type).OfType<AItem>().FirstOrDefault(owned => owned.BaseConfig == config);
        if (item is null && type == ItemType.Drone && !itemsManager.IsAnyItemUpgradedALevel(remoteConfigs.DronesConfig.MinLevelToUnlock))
            return false;
        return itemsManager.CanBuyTierUpgrade(config, item) || upgradeManager.CanDoPaidItemUpgrade(item);
    }
}

/*
 * Answers questions about an item that need its kind and id together, such as its upgrade, its
 * popularity and whether it is owned or equipped. The id comes from the item's saved data or from
 * its configuration, and ItemKinds or ItemsManager is then asked with the pair. The GetMaxUpgrade
 * methods work on upgrade levels alone.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Drones;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons.Configs;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Meta.Items;

public static class ItemExtensions
{
    /// <summary>
    /// A null item throws here instead of passing for an item with the id 0.
    /// </summary>
    public static int GetId(this IItem item) => item?.Data.GetId() ?? throw new ArgumentOutOfRangeException(nameof(item));

    /// <summary>
    /// Null or a configuration of another class gives (ItemType.None, 0) and doesn't throw.
    /// </summary>
    public static (ItemType Type, int Id) GetKindAndId(this AItemConfig? config) =>
        config switch
        {
            AAbilityConfig ability => (ItemType.Ability, (int)ability.Type),
            WeaponConfig weapon => (ItemType.Weapon, weapon.Id),
            UltimateConfig ultimate => (ItemType.Ultimate, ultimate.Id),
            ADroneConfig drone => (ItemType.Drone, drone.Id),
            ADefenceConfig defence => (ItemType.Defence, defence.Id),
            _ => default,
        };

    /// <summary>Binds a new item to its configuration.</summary>
    public static T WithConfig<T>(this T item)
        where T : IItem
    {
        item.Init();
        return item;
    }

    /// <summary>
    /// Throws for an item without a row in ItemKinds; GetUpgradeTypeOrNone is the variant that
    /// returns None.
    /// </summary>
    public static UpgradeType GetUpgradeType(this IItem item) => item.ItemType.GetUpgradeType(item.GetId());

    public static int GetPopularity(this IItem? item) => item?.ItemType.GetPopularity(item.GetId()) ?? 0;

    /// <summary>
    /// Compares ids, not objects, so another object for the same item also counts as equipped. An
    /// empty slot gives null, which equals no id.
    /// </summary>
    public static bool IsItemEquipped(this ItemsManager itemsManager, IItem item) =>
        itemsManager.GetEquippedItemOfType(item.ItemType)?.GetId() == item.GetId();

    public static bool IsItemUnlocked(this ItemsManager itemsManager, IItem item) =>
        itemsManager.GetAllItemsOfType(item.ItemType).Any(owned => owned.GetId() == item.GetId());

    /// <summary>
    /// Only these three upgrades count: with FireSpeed at 4 and FirePower at 7 the result is
    /// (FirePower, 7), even if an item's upgrade is higher.
    /// </summary>
    public static (UpgradeType Type, int Level) GetMaxUpgradeOldSystem(this UpgradeData upgradeData) =>
        upgradeData.GetMaxUpgrade(type => type is UpgradeType.FireSpeed or UpgradeType.FirePower or UpgradeType.CoinMultiplier);

    public static (UpgradeType Type, int Level) GetMaxUpgradeNewSystem(this UpgradeData upgradeData) =>
        upgradeData.GetMaxUpgrade(type => type.IsItemUpgrade());

    /// <summary>The upgrade with the highest level; <see cref="UpgradeType.None"/> when no entry counts.</summary>
    public static (UpgradeType Type, int Level) GetMaxUpgrade(this UpgradeData upgradeData, Func<UpgradeType, bool> counts) =>
        upgradeData
            .Where(entry => counts(entry.Key))
            .Select(entry => (entry.Key, entry.Value))
            .DefaultIfEmpty()
            .MaxBy(entry => entry.Value);
}

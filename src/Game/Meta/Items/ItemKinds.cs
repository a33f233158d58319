using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Drones;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;
using static Tumbrix.Meta.Upgrades.UpgradeType;
using static Tumbrix.Meta.Wallet.InventoryType;

namespace Tumbrix.Meta.Items;

/// <summary>Finds the shard and the upgrade of an item, and the item of a shard or an upgrade.</summary>
public static class ItemKinds
{
    /// <summary>If several rows have the same upgrade, <see cref="ItemFromUpgradeType"/> returns the item of the first one.</summary>
    static readonly Row[] Rows =
    [
        new(ItemType.Ability, (int)AbilityType.Barrier, AbilityBarrierPower, ShardAbilityBarrier, 301),
        new(ItemType.Ability, (int)AbilityType.ShockWave, AbilityShockWavePower, ShardAbilityShockWave, 303),
        new(ItemType.Ability, (int)AbilityType.Turret, AbilityTurretPower, ShardAbilityTurret, 302),
        new(ItemType.Weapon, (int)WeaponType.Default, WeaponDefaultPower, ShardWeaponDefault, 404),
        new(ItemType.Weapon, (int)WeaponType.Boomerang, WeaponBoomerangPower, ShardWeaponBoomerang, 403),
        new(ItemType.Weapon, (int)WeaponType.Saw, WeaponSawPower, ShardWeaponSaw, 402),
        new(ItemType.Weapon, (int)WeaponType.Shotgun, WeaponShotgunPower, ShardWeaponShotgun, 401),
        new(ItemType.Ultimate, (int)UltimateType.Bfg, UltimateBfgPower, ShardUltimateBfg, 201),
        new(ItemType.Ultimate, (int)UltimateType.Laser, UltimateLaserPower, ShardUltimateLaser, 202),
        new(ItemType.Drone, (int)DroneType.Miner, DroneMinerPower, Popularity: 103),
        new(ItemType.Drone, (int)DroneType.Twins, DroneTwinsPower, Popularity: 102),
        new(ItemType.Drone, (int)DroneType.Merger, DroneMergerPower, Popularity: 101),
        new(ItemType.Defence, 0, DefenceBridgePower),
        // Each ultimate is also configured as a weapon, and the laser as an ability too.
        new(ItemType.Ability, (int)AbilityType.Laser, UltimateLaserPower),
        new(ItemType.Weapon, (int)UltimateType.Laser, UltimateLaserPower),
        new(ItemType.Weapon, (int)UltimateType.Bfg, UltimateBfgPower),
    ];

    internal static (ItemType Type, int Id) ItemFromShardType(this InventoryType inventoryType) =>
        Array.Find(Rows, row => row.Shard == inventoryType)?.Item ?? throw new ArgumentOutOfRangeException(nameof(inventoryType));

    public static (ItemType Type, int Id) ItemFromUpgradeType(this UpgradeType upgradeType) =>
        Array.Find(Rows, row => row.Upgrade == upgradeType)?.Item ?? throw new ArgumentOutOfRangeException(nameof(UpgradeType));

    /// <summary>All drones share the spectral shard.</summary>
    public static InventoryType ShardTypeFromItem(this ItemType itemType, int itemId) =>
        itemType == ItemType.Drone ? ShardSpectral : Find(itemType, itemId)?.Shard ?? throw new ArgumentOutOfRangeException(nameof(itemId));

    public static bool HasShard(this ItemType itemType, int itemId) =>
        itemType == ItemType.Drone || Find(itemType, itemId)?.Shard is not null;

    public static bool HasUpgrade(this ItemType itemType, int itemId) => Find(itemType, itemId) is not null;

    public static UpgradeType GetUpgradeType(this ItemType itemType, int itemId) =>
        Find(itemType, itemId)?.Upgrade ?? throw new ArgumentOutOfRangeException(nameof(itemId));

    /// <summary><see cref="UpgradeType.None"/> for an item without a power level.</summary>
    public static UpgradeType GetUpgradeTypeOrNone(this ItemType itemType, int itemId) =>
        Find(itemType, itemId)?.Upgrade ?? UpgradeType.None;

    public static bool BelongsToAnItem(this UpgradeType type) => type is >= AbilityBarrierPower and <= DefenceBridgePower;

    /// <summary>A rank among the items of one kind; 0 for an item without a rank.</summary>
    internal static int GetPopularity(this ItemType itemType, int itemId) => Find(itemType, itemId)?.Popularity ?? 0;

    // Formulas call this often, so it avoids a closure.
    static Row? Find(ItemType type, int id)
    {
        foreach (var row in Rows)
            if (row.Item == (type, id))
                return row;
        return null;
    }

    sealed record Row(ItemType Type, int Id, UpgradeType Upgrade, InventoryType? Shard = null, int Popularity = 0)
    {
        public (ItemType, int) Item => (Type, Id);
    }
}

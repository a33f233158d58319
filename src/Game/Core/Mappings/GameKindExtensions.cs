/*
 * Sorts inventory, level, ball and upgrade types into groups, and finds the missile type at a
 * position in a list of counts. Several shard and booster tests compare a range of enumeration
 * values, so they depend on the numeric order of those values: a value placed between two bounds
 * joins the group, and one placed outside is left out.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Missiles;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Core.Mappings;

public static class GameKindExtensions
{
    /// <summary>Whether the type is a shard of one particular item.</summary>
    public static bool IsCommonShard(this InventoryType type) =>
        type is >= InventoryType.ShardAbilityBarrier and <= InventoryType.ShardUltimateLaser;

    /// <summary>
    /// The spectral shard is tested by itself because IsCommonShard covers only shards of one
    /// particular item.
    /// </summary>
    public static bool IsAnyShard(this InventoryType type) => type.IsCommonShard() || type == InventoryType.ShardSpectral;

    public static bool IsWeaponShard(this InventoryType type) =>
        type is >= InventoryType.ShardWeaponDefault and <= InventoryType.ShardWeaponShotgun;

    public static bool IsAbilityShard(this InventoryType type) =>
        type is >= InventoryType.ShardAbilityBarrier and <= InventoryType.ShardAbilityTurret;

    public static bool IsUltimateShard(this InventoryType type) =>
        type is InventoryType.ShardUltimateBfg or InventoryType.ShardUltimateLaser;

    /// <summary>Whether the type is one particular booster. <see cref="InventoryType.BoosterRandom"/> is not.</summary>
    public static bool IsBooster(this InventoryType type) =>
        type is >= InventoryType.BoosterSplitBullets and <= InventoryType.BoosterHuntersMark;

    public static bool IsCurrencyForItems(this InventoryType type) => type.IsAnyShard() || type == InventoryType.Diamond;

    public static bool IsChestKey(this InventoryType type) => type is InventoryType.KeyChestSilver or InventoryType.KeyChestGold;

    public static bool IsBoss(this LevelType levelType) => levelType is LevelType.BossEight or LevelType.BossFloat or LevelType.BossRoll;

    public static bool IsBoss(this BallType ballType) => ballType is BallType.BossEight or BallType.BossFloat or BallType.BossRoll;

    /// <summary>
    /// Works by exclusion, so a new upgrade type counts as an item upgrade unless it is named here.
    /// </summary>
    public static bool IsItemUpgrade(this UpgradeType upgradeType) => upgradeType is not (UpgradeType.None or UpgradeType.Health);

    /// <summary>Returns the type of the missile at the index, or <c>None</c> past the last. Each pair is a type and its count.</summary>
    public static MissileType GetMissileTypeForIndex(this SerializableKeyValuePair<MissileType, int>[] pairs, int index)
    {
        foreach (var pair in pairs)
        {
            if (index < pair.Value)
                return pair.Key;
            // Makes the index relative to the next pair. With counts 2 and 3, index 3 becomes 1
            // and gives the second type, while index 5 becomes 3, then 0, and gives None.
            index -= pair.Value;
        }
        return MissileType.None;
    }
}

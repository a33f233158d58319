using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Drones;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Autoplay;

/// <summary>
/// The items that a player has found on reaching a level, with their tiers. The first item of each kind is equipped, and all equipped items
/// have the same power.
/// </summary>
public sealed class ArsenalHeadStart : IHeadStart
{
    /// <summary>Each item, with the levels from which it has its first tier, its second and so on.</summary>
    static readonly (ItemType Kind, int Id, int[] Levels)[] Finds =
    [
        (ItemType.Weapon, (int)WeaponType.Default, [1, 14, 29, 54, 110]),
        (ItemType.Ability, (int)AbilityType.Barrier, [17, 45, 115, 189, 264]),
        (ItemType.Ultimate, (int)UltimateType.Laser, [21, 45, 86, 151, 241]),
        (ItemType.Weapon, (int)WeaponType.Saw, [34]),
        (ItemType.Weapon, (int)WeaponType.Boomerang, [39]),
        (ItemType.Ability, (int)AbilityType.ShockWave, [44]),
        (ItemType.Ability, (int)AbilityType.Turret, [49]),
        (ItemType.Weapon, (int)WeaponType.Shotgun, [59]),
        (ItemType.Ultimate, (int)UltimateType.Bfg, [79]),
        (ItemType.Drone, (int)DroneType.Miner, [110, 168, 219, 285]),
        (ItemType.Drone, (int)DroneType.Twins, [121]),
        (ItemType.Drone, (int)DroneType.Merger, [134]),
    ];

    public void Give(PlayerDataManager save, int level)
    {
        var items = save.Get<ItemsData>();
        foreach (var (kind, id, levels) in Finds.Where(find => find.Levels[0] <= level))
        {
            var item = Armoury.Own(items, kind, id);
            item.Data.Level = levels.Count(first => first <= level);
            new AnnouncedUnlocks(save).Note(kind, id);
            if (Array.Find(Finds, find => find.Kind == kind).Id != id)
                continue;
            items.EquipItem(item);
            save.Get<UpgradeData>().Set(item.GetUpgradeType(), PowerHeadStart.PowerAt(level));
        }
        // Without this, the first start would take the save for an old one and work out the cannon's tier again.
        save.Get<AppData>().IsConvertedToWeaponSystem = true;
        save.Save<AppData>();
        save.Save<ItemsData>();
        save.Save<UpgradeData>();
    }
}

using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Drones;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Autoplay;

/// <summary>Gives the player items for free, for scripts, measurements and tests.</summary>
public static class Armoury
{
    /// <summary>Items, under the names that scripts and tables use for them.</summary>
    public static readonly OrderedDictionary<string, (ItemType Kind, int Id)> Items = new()
    {
        ["cannon"] = (ItemType.Weapon, (int)WeaponType.Default),
        ["shotgun"] = (ItemType.Weapon, (int)WeaponType.Shotgun),
        ["boomerang"] = (ItemType.Weapon, (int)WeaponType.Boomerang),
        ["saw"] = (ItemType.Weapon, (int)WeaponType.Saw),
        ["barrier"] = (ItemType.Ability, (int)AbilityType.Barrier),
        ["shockwave"] = (ItemType.Ability, (int)AbilityType.ShockWave),
        ["turret"] = (ItemType.Ability, (int)AbilityType.Turret),
        ["laser"] = (ItemType.Ultimate, (int)UltimateType.Laser),
        ["plasma"] = (ItemType.Ultimate, (int)UltimateType.Bfg),
        ["miner"] = (ItemType.Drone, (int)DroneType.Miner),
        ["twins"] = (ItemType.Drone, (int)DroneType.Twins),
        ["merger"] = (ItemType.Drone, (int)DroneType.Merger),
        ["stunner"] = (ItemType.Drone, StunnerDroneItem.Id),
        ["catcher"] = (ItemType.Drone, CatcherDroneItem.Id),
    };

    /// <summary>
    /// Equips the named item in the running game, at this tier. Without a <paramref name="power"/> the item keeps the power that it has.
    /// </summary>
    public static IItem Equip(string name, int tier = 1, int? power = null)
    {
        var game = ProjectContext.Container;
        var save = game.Get<PlayerDataManager>();
        var (kind, id) = Items[name];
        var item = Own(save.Get<ItemsData>(), kind, id);
        item.Data.Level = tier;
        new AnnouncedUnlocks(save).Note(kind, id);
        if (power is { } level && kind.HasUpgrade(id))
            save.Get<UpgradeData>().Set(item.GetUpgradeType(), level);
        save.Save<UpgradeData>();
        game.Get<ItemsManager>().EquipItem(item);
        return item;
    }

    /// <summary>Unequips the item of this kind, if there is one, in the running game.</summary>
    public static void TakeOff(ItemType kind)
    {
        var items = ProjectContext.Container.Get<ItemsManager>();
        if (items.GetEquippedItemOfType(kind) is { } item)
            items.UnEquipItem(item);
    }

    /// <summary>Returns the item from the record. If the record doesn't have the item yet, it is added first.</summary>
    internal static IItem Own(ItemsData record, ItemType kind, int id)
    {
        if (record.Items.FirstOrDefault(item => item.ItemType == kind && item.GetId() == id) is { } owned)
            return owned;
        record.AddItem(
            kind switch
            {
                ItemType.Weapon => WeaponItemCreator.CreateWeapon(id),
                ItemType.Ability => AbilityItemCreator.CreateAbility((AbilityType)id),
                ItemType.Ultimate => new UltimateItem(id).WithConfig(),
                _ => DroneItemCreator.CreateItem(id),
            }
        );
        return record.Items[^1];
    }
}

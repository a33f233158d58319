using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Drones;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Desktop.Autoplay;

/// <summary>Gives items without a price, for scripts, measures and tests.</summary>
public static class Armoury
{
    /// <summary>Every item, by the name that scripts and tables call it.</summary>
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

    /// <summary>Equips it in the running game, at that tier and, if one is given, that power.</summary>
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

    /// <summary>Empties a slot in the running game.</summary>
    public static void TakeOff(ItemType kind)
    {
        var items = ProjectContext.Container.Get<ItemsManager>();
        if (items.GetEquippedItemOfType(kind) is { } item)
            items.UnEquipItem(item);
    }

    /// <summary>The item in the record, to which it is added if need be.</summary>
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

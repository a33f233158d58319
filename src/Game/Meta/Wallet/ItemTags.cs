/*
 * Translates the game's own types and ids into the tags that wallet transactions carry in
 * analytics. InventoryManager asks CurrencyOf and GoodsOf about the currency that changes, and
 * Placement, SubPlacement and OfSkin about what it is spent on. Everything here is a pure lookup,
 * but the treatment of unknown input differs: some lookups fall back to a general tag or null,
 * while the item and skin lookups throw.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Drones;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using static Tumbrix.Meta.Wallet.ItemSubPlacement;

namespace Tumbrix.Meta.Wallet;

/// <summary>The names under which currencies, items and skins are reported to analytics.</summary>
static class ItemTags
{
    /// <summary>The currencies that analytics knows under the same name.</summary>
    static readonly Dictionary<InventoryType, AnalyticsManager.Currency> Reported = InventoryManager
        .AllInventoryTypes.Join(Enum.GetValues<AnalyticsManager.Currency>(), Enum.GetName, Enum.GetName, KeyValuePair.Create)
        .ToDictionary();

    /// <summary>
    /// Null means that no analytics currency has exactly the same name. InventoryManager then
    /// reports nothing for the change, though the balance still changes.
    /// </summary>
    public static AnalyticsManager.Currency? CurrencyOf(InventoryType type) =>
        Reported.TryGetValue(type, out var currency) ? currency : null;

    public static AnalyticsItemType GoodsOf(InventoryType type) =>
        type switch
        {
            InventoryType.Coin => AnalyticsItemType.soft_currency,
            InventoryType.Diamond or InventoryType.ExtraLife => AnalyticsItemType.hard_currency,
            _ => AnalyticsItemType.consumable,
        };

    /// <summary>
    /// The order of the cases matters: None is tested before ownership, so it never becomes an
    /// unlock. A weapon gives unlock while it isn't owned and weapon_upgrade afterwards.
    /// </summary>
    public static ItemPlacement Placement(ItemType kind, bool isOwned) =>
        kind switch
        {
            ItemType.None => ItemPlacement.none,
            _ when !isOwned => ItemPlacement.unlock,
            ItemType.Ability => ItemPlacement.ability_upgrade,
            ItemType.Weapon => ItemPlacement.weapon_upgrade,
            ItemType.Ultimate => ItemPlacement.ultimate_upgrade,
            ItemType.Drone => ItemPlacement.drone_upgrade,
            _ => ItemPlacement.defence_upgrade,
        };

    /// <summary>
    /// An id has meaning only together with its kind, so both are matched. An unlisted pair throws,
    /// so a new item needs a case here before its tag is requested; the stunner and catcher drones
    /// are listed just to give none.
    /// </summary>
    public static ItemSubPlacement SubPlacement(ItemType kind, int id) =>
        (kind, id) switch
        {
            (ItemType.Ability, (int)AbilityType.ShockWave) => shockwave_ability,
            (ItemType.Ability, (int)AbilityType.Barrier) => barrier_ability,
            (ItemType.Ability, (int)AbilityType.Laser) => laser_ability,
            (ItemType.Ability, (int)AbilityType.Turret) => turret_ability,
            (ItemType.Weapon, (int)WeaponType.Default) => default_weapon,
            (ItemType.Weapon, (int)WeaponType.Shotgun) => shotgun_weapon,
            (ItemType.Weapon, (int)WeaponType.Boomerang) => boomerang_weapon,
            (ItemType.Weapon, (int)WeaponType.Saw) => saw_weapon,
            (ItemType.Ultimate, (int)UltimateType.Laser) => laser_ultimate,
            (ItemType.Ultimate, (int)UltimateType.Bfg) => bfg_ultimate,
            (ItemType.Drone, (int)DroneType.Miner) => drone_miner,
            (ItemType.Drone, (int)DroneType.Twins) => drone_twins,
            (ItemType.Drone, (int)DroneType.Merger) => drone_merger,
            (ItemType.Defence, BridgeDefenceItem.Id) => defence_bridge,
            (ItemType.None, _) or (ItemType.Ability, (int)AbilityType.None) => none,
            (ItemType.Drone, StunnerDroneItem.Id or CatcherDroneItem.Id) => none,
            _ => throw new ArgumentOutOfRangeException(nameof(id), id, $"No such {kind}."),
        };

    /// <summary>
    /// Matches the exact skin id, and throws for one that isn't listed, so a new skin for sale
    /// needs its own case.
    /// </summary>
    public static ItemSubPlacement OfSkin(string skinId) =>
        skinId switch
        {
            "weapon_view_bat" => bat_skin,
            "weapon_view_circus" => circus_skin,
            "weapon_view_crab" => crab_skin,
            "weapon_view_palm" => palm_skin,
            _ => throw new ArgumentException($"The skin {skinId} is not for sale.", nameof(skinId)),
        };
}

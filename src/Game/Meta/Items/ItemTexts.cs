/*
 * Picks the localization keys for an item's name, description and tiers by its kind, and then by
 * its id in the table of that kind. Weapons may take their texts from the character tables
 * instead, depending on the character configuration. An id that is missing there falls back to the
 * weapon tables, and one that is missing everywhere gives an empty result, not null.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Cannon;
using static Tumbrix.Core.Mappings.LocalizationKeys;

namespace Tumbrix.Meta.Items;

/// <summary>The keys of an item's texts; empty if the item has no such text.</summary>
static class ItemTexts
{
    static CannonAsCharacterConfig Character => RemoteConfigs.GetItemOrDefault<CannonAsCharacterConfig>();

    extension(ItemEntry entry)
    {
        // The order of the two weapon arms matters: the character arm matches only if its table
        // has the id, and otherwise the plain weapon arm below it is tried. The last arm takes all
        // remaining kinds, not only defences.
        public string NameKey =>
            entry.Kind switch
            {
                ItemType.Ability => ABILITY_NAMES.GetValueOrDefault((AbilityType)entry.Id),
                ItemType.Weapon when Character.IsEnableWithVodiz && CHARACTER_NAMES.TryGetValue(entry.Id, out var key) => key,
                ItemType.Weapon => WEAPON_NAMES.GetValueOrDefault(entry.Id),
                ItemType.Ultimate => ULTIMATE_NAMES.GetValueOrDefault(entry.Id),
                ItemType.Drone => DRONE_NAMES.GetValueOrDefault(entry.Id),
                _ => DEFENCE_NAMES.GetValueOrDefault(entry.Id),
            } ?? "";

        // The last arm is a fixed key without a lookup, so its text doesn't depend on the id.
        public string DescriptionKey =>
            entry.Kind switch
            {
                ItemType.Ability => ABILITY_DESCRIPTIONS.GetValueOrDefault((AbilityType)entry.Id),
                ItemType.Weapon when Character.IsEnabled && CHARACTER_DESCRIPTIONS.TryGetValue(entry.Id, out var key) => key,
                ItemType.Weapon => WEAPON_DESCRIPTIONS.GetValueOrDefault(entry.Id),
                ItemType.Ultimate => ULTIMATE_DESCRIPTIONS.GetValueOrDefault(entry.Id),
                ItemType.Drone => DRONE_DESCRIPTIONS.GetValueOrDefault(entry.Id),
                _ => "DEFENCE_BRIDGE_DESCRIPTION",
            } ?? "";

        /// <summary>The keys of the texts for the tiers, starting with the first tier.</summary>
        public string[] TierKeys =>
            entry.Kind switch
            {
                ItemType.Ability => ABILITY_TIERS.GetValueOrDefault((AbilityType)entry.Id),
                ItemType.Weapon when Character.IsEnableWithVodiz && CHARACTER_TIERS.TryGetValue(entry.Id, out var keys) => keys,
                ItemType.Weapon => WEAPON_TIERS.GetValueOrDefault(entry.Id),
                ItemType.Ultimate => ULTIMATE_TIERS.GetValueOrDefault(entry.Id),
                ItemType.Drone => DRONE_TIERS.GetValueOrDefault(entry.Id),
                _ => null,
            } ?? [];
    }
}

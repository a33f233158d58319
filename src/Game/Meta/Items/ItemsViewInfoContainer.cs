/*
 * Maps an item's configuration to the view that the UI draws for it. GetViewByItem and
 * GetViewByConfig end in one switch on the configuration's class, which works out a view id and
 * looks it up in Views. Only ordinary abilities are looked up in AbilityViews, by their type. An
 * unknown id or class gives null.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Drones;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons.Configs;

namespace Tumbrix.Meta.Items;

/// <summary>Finds the look of an item: its own, a skin's, or the variant for a cannon that is shown as a character.</summary>
public sealed class ItemsViewInfoContainer
{
    public const string DefaultLook = "weapon_view_default";
    public const string DuvazLook = "character_view_duvaz";
    const string LastTier = "_tier_5";
    const string DuvazVariant = "_duvaz";
    const string LaserIcon = "ultimate_icon_laser";

    public List<ItemViewAbility> AbilityViews = [];
    public List<ItemViewId> Views = [];

    static CannonAsCharacterConfig Character => RemoteConfigs.GetItemOrDefault<CannonAsCharacterConfig>();

    /// <summary>
    /// In Duvaz mode the id is the enum's name plus the suffix, and it is searched in Views, with
    /// no fallback to AbilityViews.
    /// </summary>
    internal ItemViewBase? GetViewByAbilityType(AbilityType abilityType) =>
        Character.IsEnabledWithDuvaz ? Find(abilityType + DuvazVariant) : AbilityViews.Find(view => view.ItemId == abilityType);

    public ItemViewBase? GetViewByItem(AItem item, string? skinId = null) => GetViewByConfig(item.BaseConfig, skinId);

    /// <summary>
    /// Only weapons use skinId. Without one, the first tier's view counts, so Tiers must not be
    /// empty.
    /// </summary>
    public ItemViewBase? GetViewByConfig(AItemConfig? itemConfig, string? skinId = null) =>
        itemConfig switch
        {
            AAbilityConfig ability => GetViewByAbilityType(ability.Type),
            WeaponConfig weapon => Find(InCharacterMode(skinId ?? weapon.Tiers[0].ViewId)),
            ADefenceConfig defence => Find(defence.IconName),
            UltimateConfig { IconName: LaserIcon } when Character.IsEnabledWithDuvaz => Find(LaserIcon + DuvazVariant),
            UltimateConfig ultimate => Find(ultimate.IconName),
            ADroneConfig drone => Find(drone.IconName),
            _ => null,
        };

    /// <summary>
    /// With the character enabled, "weapon_view_default_tier_5" becomes
    /// "character_view_duvaz_tier_5" if CharacterDuvaz is set, and otherwise "weapon_view_default".
    /// </summary>
    static string InCharacterMode(string viewId) =>
        viewId switch
        {
            DefaultLook when Character.IsEnabledWithDuvaz => DuvazLook,
            DefaultLook + LastTier when Character.IsEnabled => Character.CharacterDuvaz ? DuvazLook + LastTier : DefaultLook,
            _ => viewId,
        };

    ItemViewId? Find(string id) => Views.Find(view => view.ItemId == id);
}

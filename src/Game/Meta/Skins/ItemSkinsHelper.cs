/*
 * Answers questions about a skin from its id alone. Most queries find the skin's row in the
 * catalogue, go from there to its weapon, and ask that weapon's ItemSkinsProvider what is unlocked
 * or equipped. Icons and bonus texts join the row with the view databases instead. TryUnlockSkin
 * is the path that changes skins: it unlocks, equips if asked, then refreshes the weapon's view.
 * No player state is kept here; it lives in the providers and their saved records.
 */
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;

namespace Tumbrix.Meta.Skins;

/// <summary>What screens, offers and rewards need to know about skins. An unknown id counts as a locked skin.</summary>
public sealed class ItemSkinsHelper
{
    /// <summary>
    /// The ids that IsAnyNewSkinsUnlocked checks. An id that the catalogue lacks counts as locked,
    /// so it has no effect on the result.
    /// </summary>
    static readonly string[] NewSkinIds = ["weapon_view_circus", "weapon_view_bat", "weapon_view_crab", "weapon_view_palm"];

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly WeaponSkinsManager weaponSkinsManager = null!;

    [Inject]
    readonly WeaponsManager weaponsManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly ItemsViewInfoContainer itemsViewInfoContainer = null!;

    [Inject]
    readonly GenericMultiplierViewDatabase genericMultiplierViewDatabase = null!;

    [Inject]
    readonly PerksUIDatabase perksUIDatabase = null!;

    [Inject]
    readonly EnumMappings enumMappings = null!;

    ItemSkinsConfig Catalogue => remoteConfigsManager.ItemSkinsConfig;

    /// <summary>
    /// An unknown id gives ItemType.None and an itemId of 0. TryUnlockSkin relies on this pair,
    /// because GetSkinsProvider turns None into null.
    /// </summary>
    public ItemType GetItemTypeBySkin(string skinId, out int itemId)
    {
        var row = Catalogue.Find(skinId);
        itemId = (int?)row?.ItemId ?? 0;
        return row is null ? ItemType.None : ItemType.Weapon;
    }

    /// <summary>Null while the player does not own the skin's weapon.</summary>
    public WeaponItem? GetItemBySkin(string skinId) =>
        Catalogue.Find(skinId) is { } row ? weaponSkinsManager.FindWeapon((int)row.ItemId) : null;

    /// <summary>
    /// Checks the type before the id, so the 0 that stands for an unknown skin is not looked up as
    /// a weapon.
    /// </summary>
    internal ItemSkinsProvider? GetSkinsProvider(ItemType itemType, int itemId) =>
        itemType == ItemType.Weapon ? weaponSkinsManager.GetSkinsProvider(itemId) : null;

    public ItemSkinsProvider? GetSkinsProvider(IItem? item) => item is WeaponItem ? GetSkinsProvider(item.ItemType, item.GetId()) : null;

    /// <summary>
    /// Empty if the equipped item is not a weapon or its weapon has no skins. Reading
    /// EquippedSkinId can replace a deprecated skin and save, so this is not a pure read.
    /// </summary>
    internal string GetEquippedSkinId(ItemType itemType) =>
        GetSkinsProvider(itemsManager.GetEquippedItemOfType(itemType))?.EquippedSkinId ?? "";

    /// <summary>
    /// Needs the weapon itself: while the player does not own it, GetItemBySkin is null and the
    /// answer is false, even if the skin's id is already in the saved list.
    /// </summary>
    public bool IsSkinUnlocked(string skinId) => GetSkinsProvider(GetItemBySkin(skinId))?.IsUnlocked(skinId) == true;

    internal bool IsAnySkinUnlocked(IEnumerable<string> skinIds) => skinIds.Any(IsSkinUnlocked);

    public bool IsAnyNewSkinsUnlocked() => IsAnySkinUnlocked(NewSkinIds);

    public void TryUnlockSkin(string skinId, bool equip)
    {
        // Goes by the weapon's id in the catalogue, not by an owned weapon, so a skin can be
        // stored before its weapon is owned. An unknown skin ends here.
        if (GetSkinsProvider(GetItemTypeBySkin(skinId, out int itemId), itemId) is not { } provider)
            return;
        provider.Unlock(skinId);
        if (!equip)
            return;
        // Must follow Unlock: Equip looks the skin up among the unlocked ones, and otherwise only
        // logs an error.
        provider.Equip(skinId);
        RefreshViewsWithSkins();
    }

    internal void RefreshViewsWithSkins() => weaponsManager.WeaponController?.RefreshView(immediate: false, null);

    /// <summary>
    /// The type is fixed to Weapon because the catalogue throws for other types. An unknown id
    /// gives null.
    /// </summary>
    public IItemSkinSetup? GetSkinConfig(string skinId) => Catalogue.GetSkinConfig(ItemType.Weapon, skinId);

    /// <summary>Returns the name of a sprite that shows the skin, or null if there is none.</summary>
    public string? GetSkinIcon(string skinId) => ViewOf(skinId)?.OfferSprite;

    /// <inheritdoc cref="GetSkinIcon"/>
    public string? GetSkinButtonIcon(string skinId) => ViewOf(skinId)?.OfferButtonSprite;

    /// <summary>Skins have no names of their own.</summary>
    public string? GetSkinName(string skinId) => null;

    /// <summary>Null for a skin without this kind of bonus.</summary>
    public SkinBonusInfo? GetPermanentBonusInfo(string skinId) =>
        Catalogue.Find(skinId)?.PermanentBonus is { IsNone: false } bonus
        && enumMappings.GetMapping(bonus.Type) is { } mapping
        && perksUIDatabase.GetPerkUISettings(mapping.PerkType) is { } perk
            ? SkinBonusInfo.OfDescription(perk.Sprite, Localization.GetTranslation(perk.LocalizationDescription), bonus.Value)
            : null;

    /// <inheritdoc cref="GetPermanentBonusInfo"/>
    public SkinBonusInfo? GetSkinBonusInfo(string skinId) =>
        Catalogue.Find(skinId)?.SkinBonus is { IsNone: false } bonus && genericMultiplierViewDatabase.Get(bonus.Type) is { } view
            ? SkinBonusInfo.Of(
                Sprite.Named(view.Icon),
                Localization.GetTranslation(view.LocalizationKey),
                view.ValueViewFormat,
                bonus.Value
            )
            : null;

    /// <summary>Returns the factor for one kind of bonus from all unlocked skins, or 1 if the item isn't a weapon.</summary>
    public float GetPermanentPerkBonusesMultiplier(IItem? item, PerkBonusType bonusType) =>
        item is WeaponItem
            ? 1
                + Catalogue
                    .WeaponSkins.Where(row => row.PermanentBonus.Type == bonusType && IsSkinUnlocked(row.SkinId))
                    .Sum(row => row.PermanentBonus.Value)
            : 1;

    /// <summary>
    /// Uses the weapon's config rather than the player's item, so icons are found for weapons that
    /// the player does not own.
    /// </summary>
    ItemViewBase? ViewOf(string skinId) =>
        Catalogue.Find(skinId) is { } row
            ? itemsViewInfoContainer.GetViewByConfig(remoteConfigsManager.WeaponsConfig.Find((int)row.ItemId), skinId)
            : null;
}

/*
 * Turns the player's weapon skins into active bonuses of two kinds. The permanent bonuses of all
 * unlocked skins go to PerksManager as one list, while the bonus of the equipped skin becomes a
 * named factor in GenericMultiplierManager. Nothing here listens for changes, so TryApplyBonuses
 * has to be called again after a skin is unlocked or equipped.
 */
using Tumbrix.Gameplay.Perks;
using Tumbrix.Meta.Items;

namespace Tumbrix.Meta.Skins;

/// <summary>
/// Applies the bonuses of weapon skins. Each call calculates them again from the skins that the player has and wears now.
/// </summary>
public sealed class ItemSkinBonusManager
{
    /// <summary>
    /// A fixed name lets ApplySkinBonuses remove its own factor and leave those with other names
    /// alone.
    /// </summary>
    const string FactorName = "SkinBonus";

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly ItemSkinsHelper itemSkinsHelper = null!;

    [Inject]
    readonly GenericMultiplierManager genericMultiplierManager = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    ItemSkinsConfig Catalogue => remoteConfigsManager.ItemSkinsConfig;

    public void TryApplyBonuses()
    {
        // Either condition is enough to go on: an enabled skin tab, or a newly unlocked skin while
        // the tab is off.
        if (!remoteConfigsManager.UIConfig.SkinTabEnabled && !itemSkinsHelper.IsAnyNewSkinsUnlocked())
            return;
        ApplyPermanentBonuses();
        ApplySkinBonuses();
    }

    /// <summary>
    /// Needs every unlocked skin to be in the catalogue. A weapon without a skins provider adds
    /// nothing.
    /// </summary>
    void ApplyPermanentBonuses() =>
        perksManager.UpdateBonuses([
            .. from weapon in remoteConfigsManager.WeaponsConfig.WeaponConfigs
            from skin in itemSkinsHelper.GetSkinsProvider(ItemType.Weapon, weapon.Id)?.AllSkins ?? []
            where skin.IsUnlocked
            let bonus = Catalogue.Find(skin.Id)!.PermanentBonus
            where !bonus.IsNone
            select bonus,
        ]);

    void ApplySkinBonuses()
    {
        // Clears every group, since the previous skin may have changed another value.
        // AddMultiplier also ignores a name that is already present, so an old factor would block
        // the new one.
        foreach (var group in genericMultiplierManager.GetGroupsAll())
            group.RemoveMultiplier(FactorName);
        // A bonus value of 0.1 gives the factor 1.1, or 0.9 for ShootingCooldown.
        if (Catalogue.Find(itemSkinsHelper.GetEquippedSkinId(ItemType.Weapon))?.SkinBonus is { IsNone: false } bonus)
            genericMultiplierManager.GetGroup(bonus.Type).AddMultiplier(FactorName, bonus.Factor);
    }
}

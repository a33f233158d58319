namespace Tumbrix.Meta.Skins.Screens;

/// <summary>The two bonuses that a skin can have: one for owning it and one for wearing it.</summary>
sealed class ItemSkinBonusList : View
{
    ItemSkinBonusElement permanentBonus = null!;
    ItemSkinBonusElement skinBonus = null!;

    [Inject]
    readonly ItemSkinsHelper itemSkinsHelper = null!;

    protected override Element Sketch() =>
        Column(
                permanentBonus = Insert<ItemSkinBonusElement>().Named("PermanentBonus"),
                skinBonus = Insert<ItemSkinBonusElement>().Named("SkinBonus")
            )
            .Gaps(12);

    /// <summary>Returns false for a skin that has neither bonus.</summary>
    public bool Refresh(IItemSkinSetup skin, string? equippedSkinId)
    {
        permanentBonus.Show(
            itemSkinsHelper.GetPermanentBonusInfo(skin.SkinId),
            "SKIN_BONUS_OWNED",
            isActive: itemSkinsHelper.IsSkinUnlocked(skin.SkinId)
        );
        skinBonus.Show(itemSkinsHelper.GetSkinBonusInfo(skin.SkinId), "SKIN_BONUS_WORN", isActive: skin.SkinId == equippedSkinId);
        return permanentBonus.IsShown || skinBonus.IsShown;
    }

    public override void Sample()
    {
        permanentBonus.Sample();
        skinBonus.Sample();
    }
}

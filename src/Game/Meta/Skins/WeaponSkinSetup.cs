using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.Weapons;

namespace Tumbrix.Meta.Skins;

/// <summary>One skin of one weapon.</summary>
public sealed class WeaponSkinSetup : IItemSkinSetup
{
    [ShortKey("A")]
    public string SkinId = "";

    [ShortKey("B")]
    public WeaponEnumId ItemId;

    [ShortKey("C")]
    public SkinUnlockMode UnlockMode;

    [ShortKey("D")]
    public int Cost;

    [ShortKey("E")]
    public BaseBonusData PermanentBonus = new(PerkBonusType.None, 0);

    [ShortKey("F")]
    public ItemSkinBonusData SkinBonus = new();

    /// <summary>Whether the skin is retired, so that it can no longer be worn.</summary>
    [ShortKey("G")]
    public bool Deprecated;

    string IItemSkinSetup.SkinId => SkinId;
    SkinUnlockMode IItemSkinSetup.UnlockMode => UnlockMode;
    int IItemSkinSetup.Cost => Cost;
    BaseBonusData IItemSkinSetup.PermanentBonus => PermanentBonus;
    ItemSkinBonusData IItemSkinSetup.SkinBonus => SkinBonus;
}

using Tumbrix.Meta.Items;

namespace Tumbrix.Meta.Skins;

/// <summary>The catalogue of weapon skins. Each weapon lists its skins in this order.</summary>
public sealed class ItemSkinsConfig : RemoteConfigs
{
    [ShortKey("A"), Replace]
    public List<WeaponSkinSetup> WeaponSkins = [];

    public WeaponSkinSetup? Find(string? skinId) => WeaponSkins.Find(row => row.SkinId == skinId);

    /// <summary>Only weapons have skins; asking for another kind is an error.</summary>
    internal IItemSkinSetup? GetSkinConfig(ItemType itemType, string skinId) =>
        itemType == ItemType.Weapon ? Find(skinId) : throw new ArgumentOutOfRangeException(nameof(itemType));

    internal List<WeaponSkinSetup> SkinsOf(int weaponId) => WeaponSkins.FindAll(row => (int)row.ItemId == weaponId);
}

using Tumbrix.Meta.Items;

namespace Tumbrix.Meta.Skins;

/// <summary>The catalogue of skins, in the order in which each weapon lists its own.</summary>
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

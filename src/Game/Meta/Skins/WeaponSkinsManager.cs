using Tumbrix.Gameplay.Weapons.Looks;

namespace Tumbrix.Meta.Skins;

/// <summary>The skins of the owned weapons.</summary>
[NotYet("Weapons have no skins.")]
public sealed class WeaponSkinsManager
{
    public string CurrentWeaponSkinId => "";
    public WeaponPrefabInfo? CurrentSkinPrefabInfo => null;

    public void Prepare() { }

    public bool CanHaveSkins(int itemId) => false;

    public ItemSkinsProvider? GetSkinsProvider(int itemId) => null;
}

namespace Tumbrix.Gameplay.Items;

/// <summary>The skins of the owned weapons.</summary>
[NotYet("Weapons have no skins.")]
public sealed class WeaponSkinsManager
{
    public void Prepare() { }
}

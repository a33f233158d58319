namespace Tumbrix.Meta.Skins;

/// <summary>The skins of one item.</summary>
[NotYet("No item has skins.")]
public sealed class ItemSkinsProvider
{
    public string EquippedSkinId => "";
}

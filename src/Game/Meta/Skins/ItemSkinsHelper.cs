using Tumbrix.Meta.Items;

namespace Tumbrix.Meta.Skins;

/// <summary>Answers screens and offers about the skins of items.</summary>
[NotYet("No item has skins.")]
public sealed class ItemSkinsHelper
{
    public ItemSkinsProvider? GetSkinsProvider(IItem item) => null;

    public string GetEquippedSkinId(ItemType itemType) => "";
}

namespace Tumbrix.Gameplay.Cannon;

/// <summary>The skins of the cannon.</summary>
public sealed class CannonMetaCollection
{
    public List<CannonMeta> Collection = [];
}

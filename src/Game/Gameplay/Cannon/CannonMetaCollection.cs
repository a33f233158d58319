namespace Tumbrix.Gameplay.Cannon;

/// <summary>The skins of the cannon. The one with id 0 is what every start begins with.</summary>
public sealed class CannonMetaCollection
{
    public List<CannonMeta> Collection = [];
}

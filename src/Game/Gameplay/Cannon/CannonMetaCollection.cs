namespace Tumbrix.Gameplay.Cannon;

/// <summary>The skins of the cannon. The game always starts with the skin whose id is 0.</summary>
public sealed class CannonMetaCollection
{
    public List<CannonMeta> Collection = [];
}

namespace Tumbrix.Gameplay.Cannon;

/// <summary>The skins of the cannon. Every start of the game begins with the skin whose id is 0.</summary>
public sealed class CannonMetaCollection
{
    public List<CannonMeta> Collection = [];
}

namespace Tumbrix.Gameplay.Cannon;

/// <summary>The skins of the cannon.</summary>
[NotYet("It lists no skin.")]
public sealed class CannonMetaCollection
{
    public List<CannonMeta> Collection = [];
}

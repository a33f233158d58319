/*
 * Picks the picture of a shard from its drop type on Init.
 */
namespace Tumbrix.Meta.Economy.Drops.Kinds;

/// <summary>Shards of an item.</summary>
public sealed class ShardDrop : ADrop
{
    [Inject]
    readonly LevelDropTypeCollection levelDropTypeCollection = null!;

    public override void Init(DropData drop, bool infiniteLifetime)
    {
        base.Init(drop, infiniteLifetime);
        // Without a sprite for the type, the current icon stays.
        Icon.Sprite = levelDropTypeCollection.GetInfo(drop.LevelDropType)?.Sprite ?? Icon.Sprite;
    }
}

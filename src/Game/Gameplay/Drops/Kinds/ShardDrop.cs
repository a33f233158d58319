namespace Tumbrix.Gameplay.Drops.Kinds;

/// <summary>Shards of an item.</summary>
public sealed class ShardDrop : PicturedDrop;

namespace Tumbrix.Gameplay.Drops.Kinds;

/// <summary>Shards of an item.</summary>
sealed class ShardDrop : PicturedDrop;

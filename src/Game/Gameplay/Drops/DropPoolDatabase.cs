using Tumbrix.Gameplay.Drops.Kinds;

namespace Tumbrix.Gameplay.Drops;

/// <summary>The template of each kind of drop, and how many drops are made from it in advance.</summary>
sealed class DropPoolDatabase : ScriptablePrefabReferenceContainer<DropPoolEntry, ADrop>;

sealed class DropPoolEntry : PoolEntry;

using Tumbrix.Gameplay.Drops.Kinds;

namespace Tumbrix.Gameplay.Drops;

/// <summary>The template of each kind of drop, and how many of it are made in advance.</summary>
public sealed class DropPoolDatabase : ScriptablePrefabReferenceContainer<DropPoolEntry, ADrop>;

public sealed class DropPoolEntry : PoolEntry;

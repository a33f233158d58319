namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>The effects that are pooled as <see cref="FxObject"/>s.</summary>
public sealed class FxPoolDatabase : ScriptablePrefabReferenceContainer<FxPoolEntry, FxObject>;

/// <summary>How one effect is pooled.</summary>
public sealed class FxPoolEntry : PoolEntry
{
    public FxEnum Type;
    public FxNeed Need;
    public SimilarSpawnPreventionSettings? SimilarSpawns;
}

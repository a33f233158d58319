namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>The pools of the <see cref="FxDatabase"/>. Effects with a limited duration return to their pools by themselves.</summary>
sealed class PlainFxPools
{
    readonly Dictionary<FxEnum, GameObjectPool> pools = [];

    public PlainFxPools(FxDatabase database)
    {
        foreach (var item in database.FXList)
            (pools[item.Type] = GameObjectPool.CreatePool(item.Prefab)).Allocate(item.PreallocateCount);
    }

    /// <summary>Returns an active copy of the effect at its designed size in the world, or null if the database lacks the effect.</summary>
    public SceneObject? Pop(FxEnum id, Vector3 position, Transform? parent = null)
    {
        if (!pools.TryGetValue(id, out var pool))
            return null;
        var effect = parent is null ? pool.Pop(position) : pool.Pop(position, Quaternion.Identity, parent, worldPosStays: false);
        effect.Transform.SetWorldSize(1);
        return effect;
    }
}

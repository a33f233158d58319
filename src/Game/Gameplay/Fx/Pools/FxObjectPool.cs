namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>The copies of one effect. The pool can refuse to show a copy too soon after another one and too near to it.</summary>
public sealed class FxObjectPool : PoolBase<FxObject>
{
    readonly Template<FxObject> prefab;
    readonly List<FxObject> instances = [];
    SimilarSpawnPreventionSettings? prevention;

    FxObjectPool(Template<FxObject> prefab)
        : base(prefab, "FxObjectPoolContainer")
    {
        this.prefab = prefab;
        OnInstancePushed += instance => instance.Despawn();
        OnInstanceDisposed += instance => instances.Remove(instance);
    }

    public int PooledCount => Count;

    /// <summary>Makes an empty pool. Fails while the template has another pool that was not disposed.</summary>
    public static FxObjectPool CreatePool(Template<FxObject> prefab) => new(prefab);

    public static FxObjectPool? GetPoolOfPrefab(Template<FxObject> prefab) => Of(prefab) as FxObjectPool;

    public static FxObjectPool? GetPoolOfInstance(FxObject instance) => instance.Pool;

    public Template<FxObject> GetPrefab() => prefab;

    /// <summary>Shows a copy at its designed size in the world, whatever its parent's scale. Null if the pool refuses the copy.</summary>
    public FxObject? Pop(Vector3 position, Quaternion? rotation = null, Transform? parent = null)
    {
        if (IsSimilarSpawn(position))
            return null;
        var instance = Take(parent ?? Container, worldPosStays: false);
        instance.Transform.Position = position;
        instance.Transform.Rotation = rotation ?? Quaternion.Identity;
        instance.Transform.SetWorldSize(1);
        Wake(instance).Spawn();
        return instance;
    }

    internal void EnableSimilarSpawnPrevention(SimilarSpawnPreventionSettings settings) => prevention = settings;

    /// <summary>Whether a copy at this position would be too near to a recent one. Copies that are back in the pool count too.</summary>
    internal bool IsSimilarSpawn(Vector3 position)
    {
        if (prevention is null)
            return false;
        foreach (var instance in instances)
        {
            if (
                Time.Now - instance.SpawnTime <= prevention.TimeThreshold
                && instance.IsAlive()
                && Vector3.Distance(instance.Transform.Position, position) <= prevention.DistThreshold
            )
                return true;
        }
        return false;
    }

    protected override FxObject Copy()
    {
        var instance = prefab.Copy(Container);
        instance.Pool = this;
        instance.Init();
        instances.Add(instance);
        return instance;
    }

    protected override SceneObject ObjectOf(FxObject instance) => instance.Object;
}

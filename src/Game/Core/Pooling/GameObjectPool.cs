using System.Runtime.CompilerServices;

namespace Tumbrix.Core.Pooling;

/// <summary>A pool of scene objects. <see cref="GetPoolOfInstance"/> finds the pool from which an object came.</summary>
public sealed class GameObjectPool : PoolBase<SceneObject>
{
    static readonly ConditionalWeakTable<SceneObject, GameObjectPool> poolsByInstances = [];

    readonly Template prefab;

    GameObjectPool(Template prefab)
        : base(prefab, "GameObjectPoolContainer")
    {
        this.prefab = prefab;
        OnInstanceCreated += instance => poolsByInstances.Add(instance, this);
        OnInstanceDisposed += instance => poolsByInstances.Remove(instance);
    }

    /// <summary>Makes an empty pool. Fails if the template already has a pool.</summary>
    public static GameObjectPool CreatePool(Template prefab) => new(prefab);

    public static GameObjectPool? GetPoolOfPrefab(Template prefab) => Of(prefab) as GameObjectPool;

    public static GameObjectPool? GetPoolOfInstance(SceneObject instance) =>
        poolsByInstances.TryGetValue(instance, out var pool) ? pool : null;

    public Template GetPrefab() => prefab;

    public SceneObject Pop(Vector3 position) => Pop(position, Quaternion.Identity);

    internal SceneObject Pop(Vector3 position, Quaternion rotation) => Pop(position, rotation, Container);

    /// <summary>Returns an active copy with this position and rotation in the world.</summary>
    public SceneObject Pop(Vector3 position, Quaternion rotation, Transform? parent, bool worldPosStays = true)
    {
        var instance = Take(parent, worldPosStays);
        instance.Transform.Position = position;
        instance.Transform.Rotation = rotation;
        return Wake(instance);
    }

    protected override SceneObject Copy() => prefab.CopyObject(Container);

    protected override SceneObject ObjectOf(SceneObject instance) => instance;
}

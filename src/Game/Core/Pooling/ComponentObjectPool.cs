namespace Tumbrix.Core.Pooling;

/// <summary>A pool that hands out the component on the root of each copy, not the scene object.</summary>
public sealed class ComponentObjectPool<T> : PoolBase<T>
    where T : Component
{
    readonly Template<T> prefab;

    ComponentObjectPool(Template<T> prefab)
        : base(prefab, "ComponentObjectPoolContainer") => this.prefab = prefab;

    /// <summary>Makes an empty pool. Throws if the template already has a pool.</summary>
    public static ComponentObjectPool<T> CreatePool(Template<T> prefab) => new(prefab);

    public T Pop(Vector3 position) => Pop(position, Quaternion.Identity, Container);

    /// <summary>Returns an active copy at a position in the world. The rotation is relative to the parent.</summary>
    /// <param name="updateLocalPosition">Whether the copy is put into the parent's plane, at a local z of 0.</param>
    public T Pop(Vector3 position, Quaternion rotation, Transform? parent, bool worldPosStays = true, bool updateLocalPosition = false)
    {
        var instance = Take(parent, worldPosStays);
        var transform = instance.Transform;
        transform.Position = position;
        if (updateLocalPosition)
            transform.LocalPosition = transform.LocalPosition with { Z = 0 };
        transform.LocalRotation = rotation;
        return Wake(instance);
    }

    protected override T Copy() => prefab.Copy(Container);

    protected override SceneObject ObjectOf(T instance) => instance.Object;
}

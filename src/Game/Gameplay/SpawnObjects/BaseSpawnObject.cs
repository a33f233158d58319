using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>A pooled object on the field. The same copy is spawned many times, so nothing may be left over from an earlier use.</summary>
public abstract class BaseSpawnObject : Component, ISpawnObject
{
    public event Action<ISpawnObject>? OnDestroyed;

    public SpawnObjectType SpawnObjectType { get; set; }

    public int InstanceId => Object.Id;

    public abstract void Init(int subTypeId, AItemConfig? itemConfig);

    /// <summary>Called before the object goes back to its pool.</summary>
    public virtual void Dispose() { }

    /// <summary>Reports that the object is used up. The listeners decide whether and when to remove it.</summary>
    public virtual void OnDestroyObject() => OnDestroyed?.Invoke(this);
}

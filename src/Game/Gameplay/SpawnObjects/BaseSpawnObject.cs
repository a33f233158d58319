using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>The life of a pooled spawn object. One copy serves many spawns, so <see cref="Init"/> resets whatever the last one left.</summary>
public abstract class BaseSpawnObject : Component, ISpawnObject
{
    public event Action<ISpawnObject>? OnDestroyed;

    /// <summary>Set by the template.</summary>
    public SpawnObjectType SpawnObjectType { get; set; }

    public int InstanceId => Object.Id;

    public abstract void Init(int subTypeId, AItemConfig? itemConfig);

    /// <summary>Called before it goes back to its pool.</summary>
    public virtual void Dispose() { }

    /// <summary>Reports that it is used up. Its row in the spawn table says whether and when that removes it.</summary>
    public virtual void OnDestroyObject() => OnDestroyed?.Invoke(this);
}

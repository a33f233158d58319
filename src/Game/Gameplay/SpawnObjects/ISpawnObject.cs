using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>Something that an item, a perk or a booster puts on the field. It is disposed when it is taken off again.</summary>
public interface ISpawnObject : IDisposable
{
    /// <summary>Raised when the object is used up, not when the engine destroys it.</summary>
    event Action<ISpawnObject>? OnDestroyed;

    SpawnObjectType SpawnObjectType { get; }

    void Init(int subTypeId, AItemConfig? itemConfig);
}

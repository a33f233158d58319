using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>An extra object on the field, such as a mine or a flame.</summary>
public interface ISpawnObject : IDisposable
{
    /// <summary>Raised when the object is used up, not when the engine destroys it.</summary>
    event Action<ISpawnObject>? OnDestroyed;

    SpawnObjectType SpawnObjectType { get; }

    void Init(int subTypeId, AItemConfig? itemConfig);
}

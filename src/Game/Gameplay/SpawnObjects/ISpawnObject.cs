using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>Something that an item or a perk puts on the field. It is disposed when it is taken off again.</summary>
public interface ISpawnObject : IDisposable
{
    /// <summary>Raised when the object is used up. (<c>OnDestroy</c> is the engine's hook.)</summary>
    event Action<ISpawnObject>? OnDestroyed;

    SpawnObjectType SpawnObjectType { get; }

    void Init(int subTypeId, AItemConfig? itemConfig);
}

using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>A wish for a spawn object, which may be met now, at the level's start or at its end.</summary>
public interface ISpawnRequest
{
    event Action<ISpawnObject>? OnSpawned;

    SpawnObjectConfig Config { get; }
    SpawnOriginData OriginData { get; }
    AItemConfig? ItemConfig { get; }

    /// <summary>Replaces the type of the configuration.</summary>
    SpawnObjectType? CustomSubType { get; }

    /// <summary>Withdraws what is still queued. What has appeared stays.</summary>
    void Terminate();
}

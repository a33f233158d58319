using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.SpawnObjects;

sealed class SpawnRequest(
    SpawnObjectConfig config,
    SpawnOriginData origin,
    AItemConfig? itemConfig,
    SpawnObjectType? customSubType,
    Action<SpawnRequest> terminate
) : ISpawnRequest
{
    public event Action<ISpawnObject>? OnSpawned;

    public SpawnObjectConfig Config => config;
    public SpawnOriginData OriginData => origin;
    public AItemConfig? ItemConfig => itemConfig;
    public SpawnObjectType? CustomSubType => customSubType;

    public SpawnObjectType PoolKey => customSubType ?? config.Type;

    public void Terminate() => terminate(this);

    public void Fulfil(ISpawnObject spawned) => OnSpawned?.Invoke(spawned);
}

/// <summary>A request for a spawn object. The object may appear now, or when a level starts or is won.</summary>
public interface ISpawnRequest
{
    event Action<ISpawnObject>? OnSpawned;

    SpawnObjectConfig Config { get; }
    SpawnOriginData OriginData { get; }
    AItemConfig? ItemConfig { get; }

    /// <summary>If set, replaces the type of <see cref="Config"/>.</summary>
    SpawnObjectType? CustomSubType { get; }

    /// <summary>Withdraws a request that waits for a level to start or to be won. An object that is only delayed still appears.</summary>
    void Terminate();
}

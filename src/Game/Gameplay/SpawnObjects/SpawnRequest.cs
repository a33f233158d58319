using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>A wish for a spawn object as the <see cref="SpawnObjectsManager"/> keeps it.</summary>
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

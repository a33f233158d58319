using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>Puts saws, mines and their like on the field and takes them off.</summary>
[NotYet("A request is taken, but nothing appears.")]
public sealed class SpawnObjectsManager
{
    public ISpawnRequest SpawnObject(
        SpawnObjectConfig config,
        SpawnOriginData originData,
        AItemConfig? itemConfig,
        SpawnObjectType? customSpawnObjectType = null,
        Action<ISpawnObject>? callback = null
    ) => new Unanswered(config, originData, itemConfig, customSpawnObjectType);

    public void DespawnObject(ISpawnObject spawnObject) { }

    sealed record Unanswered(SpawnObjectConfig Config, SpawnOriginData OriginData, AItemConfig? ItemConfig, SpawnObjectType? CustomSubType)
        : ISpawnRequest
    {
        public event Action<ISpawnObject>? OnSpawned
        {
            add { }
            remove { }
        }

        public void Terminate() { }
    }
}

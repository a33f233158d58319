namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>The spawn table. Its rows describe the objects that items, perks and boosters put on the field.</summary>
public sealed class SpawnObjectsConfig : RemoteConfigs
{
    [ShortKey("C"), Replace]
    public SpawnObjectConfig[] Configs = [];

    public SpawnObjectConfig? Find(int id) => Array.Find(Configs, row => row.Id == id);

    public SpawnObjectConfig? Find(SpawnObjectType type) => Array.Find(Configs, row => row.Type == type);
}

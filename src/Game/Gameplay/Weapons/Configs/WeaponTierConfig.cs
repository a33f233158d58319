using Tumbrix.Gameplay.Weapons.Looks;

namespace Tumbrix.Gameplay.Weapons.Configs;

/// <summary>One tier of a weapon: its look, its barrels and what it keeps on the field.</summary>
public sealed class WeaponTierConfig
{
    [ShortKey("V")]
    public string ViewId = WeaponsPrefabsCollection.DefaultViewId;

    [ShortKey("C"), NotRead]
    public WeaponSpeedDependenceConfig SpeedDependence = new();

    /// <summary>The main barrel, then the side barrels.</summary>
    [ShortKey("Q")]
    public WeaponBulletSpawnerConfig[] Spawners = [new()];

    [ShortKey("J")]
    public int[] SpawnObjectIds = [];
}

/// <summary>Remote items carry these values, but no rule uses them.</summary>
public sealed class WeaponSpeedDependenceConfig
{
    [ShortKey("E"), NotRead]
    public bool IsEnabled;

    [ShortKey("F"), NotRead]
    public float SpeedToFireRatio;
}

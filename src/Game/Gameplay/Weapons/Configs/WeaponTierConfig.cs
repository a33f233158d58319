using Tumbrix.Gameplay.Weapons.Looks;

namespace Tumbrix.Gameplay.Weapons.Configs;

/// <summary>One tier of a weapon: its look, its barrels and the objects that it keeps on the field.</summary>
public sealed class WeaponTierConfig
{
    [ShortKey("V")]
    public string ViewId = WeaponsPrefabsCollection.DefaultViewId;

    [ShortKey("C"), NotRead]
    public WeaponSpeedDependenceConfig SpeedDependence = new();

    /// <summary>The barrels. The first is the main barrel.</summary>
    [ShortKey("Q")]
    public WeaponBulletSpawnerConfig[] Spawners = [new()];

    [ShortKey("J")]
    public int[] SpawnObjectIds = [];
}

/// <summary>The weapons' configuration can contain these values, but the game doesn't use them.</summary>
public sealed class WeaponSpeedDependenceConfig
{
    [ShortKey("E"), NotRead]
    public bool IsEnabled;

    [ShortKey("F"), NotRead]
    public float SpeedToFireRatio;
}

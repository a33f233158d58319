using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>One look of a weapon: its two templates, their art, and the bullets that go with it.</summary>
public sealed class WeaponPrefabInfo
{
    public string Id = "";
    public WeaponEnumId WeaponId;

    [Names(AssetKind.Template)]
    public string WeaponPrefab = "";

    [Names(AssetKind.Template)]
    public string WheelPrefab = "";

    /// <summary>
    /// The beginning of the sprites' names for each tier, such as "cannon/saw-2". The last entry also serves all higher tiers.
    /// </summary>
    public string[] Liveries = [];

    /// <summary>Replaces the bullets' look while this weapon look is the equipped skin.</summary>
    public string CustomBulletViewId = "";

    /// <summary>Used in place of <see cref="CustomBulletViewId"/> under double damage.</summary>
    public string CustomExtraDamageBulletViewId = "";
    public SpawnObjectType? CustomSpawnObjectType;
    public float MissileOrbitRadius = 0.5f;
    public FxEnum DestroyFx = FxEnum.FxPlayerDeathUniversal;
}

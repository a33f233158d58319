namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>The looks of all bullets except the plain bullet and its boosted form.</summary>
sealed class GenericBulletPoolDatabase : ScriptablePrefabReferenceContainer<GenericBulletEntry, BaseBullet>;

enum BulletShape
{
    Dart,
    Candy,
    Pellet,
    Boomerang,
    Saw,
    Orb,
}

/// <summary>One bullet look. Bullet configurations and skins refer to it by its identifier.</summary>
sealed class GenericBulletEntry : PoolEntry
{
    public GenericBulletEntry() => PreallocateCount = 5;

    public BulletShape Shape;

    [Names(AssetKind.Sprite)]
    public string Sprite = "";

    /// <summary>The scale of the picture and of the collider.</summary>
    public float Scale = 1;

    /// <summary>The colour of the bullet's tail or trail.</summary>
    public Color Glow = Color.White;
}

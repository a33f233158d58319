namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>Every bullet look but the two plain ones.</summary>
sealed class GenericBulletPoolDatabase
{
    public List<GenericBulletEntry> Entries = [];
}

/// <summary>How a bullet's look is put together.</summary>
enum BulletShape
{
    Dart,
    Candy,
    Pellet,
    Boomerang,
    Saw,
    Orb,
}

/// <summary>One bullet look.</summary>
sealed class GenericBulletEntry
{
    /// <summary>The view id that bullet configurations and skins name.</summary>
    public string Identifier = "";
    public BulletShape Shape;

    [Names(AssetKind.Sprite)]
    public string Sprite = "";

    /// <summary>Of the picture and of what it can hit.</summary>
    public float Scale = 1;

    /// <summary>Of its tail, trail or glow.</summary>
    public Color Glow = Color.White;

    /// <summary>Below 1, the pool is only built when the first such bullet is fired.</summary>
    public int PreallocateCount = 5;
}

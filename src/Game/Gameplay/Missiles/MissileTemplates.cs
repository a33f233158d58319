/*
 * Builds the scene objects for missiles and launchers, each under an address by which its template
 * can be loaded. The missile templates share Flying and differ only in the picture that SpriteOf
 * gives for their type. Pool loads such a template by the last part of its address and fills a
 * pool with copies.
 */
namespace Tumbrix.Gameplay.Missiles;

/// <summary>The missiles and the small launcher that circles the cannon.</summary>
[Templates]
static class MissileTemplates
{
    [Address("Missiles/Missile")]
    public static Missile Common(SceneObject root) => Flying(root, MissileType.Common);

    [Address("Missiles/GoldenMissile")]
    public static Missile Golden(SceneObject root) => Flying(root, MissileType.Extra);

    [Address("Missiles/FlameMissile")]
    public static Missile Flame(SceneObject root) => Flying(root, MissileType.Flame);

    [Address("Missiles/FrostMissile")]
    public static Missile Frost(SceneObject root) => Flying(root, MissileType.Frost);

    [Address("Missiles/ChainLightningMissile")]
    public static Missile ChainLightning(SceneObject root) => Flying(root, MissileType.ChainLightning);

    [Address("Missiles/Launcher")]
    public static MissileLauncherController Launcher(SceneObject root)
    {
        var picture = root.Child("Picture", y: -0.2f).Add<Image>(image => image.Area = new(0.24f, 0.4f));
        picture.Sprite = SpriteOf(MissileType.None);
        return root.Add<MissileLauncherController>(launcher => launcher.SpriteRenderer = picture);
    }

    public static Sprite SpriteOf(MissileType type) =>
        Sprite.Named(
            type switch
            {
                MissileType.Extra => "missile/golden",
                MissileType.Flame => "missile/flame",
                MissileType.Frost => "missile/frost",
                MissileType.ChainLightning => "missile/lightning",
                _ => "missile/common",
            }
        );

    /// <summary>
    /// The identifier must match an address above: "GoldenMissile" becomes
    /// "Missiles/GoldenMissile". A negative number of copies counts as 0, which happens when the
    /// caller passes MaxMissiles - 1 with a maximum of 0.
    /// </summary>
    public static GameObjectPool Pool(string identifier, int copies)
    {
        var pool = GameObjectPool.CreatePool(Assets.Get<Template<Missile>>($"Missiles/{identifier}")!);
        pool.Allocate(Math.Max(0, copies));
        return pool;
    }

    /// <summary>
    /// The type only selects the picture here. MissileProjectileManager passes the type that a
    /// missile flies with to Missile.Init at each launch, so a golden copy can serve as a Common
    /// missile.
    /// </summary>
    static Missile Flying(SceneObject root, MissileType type)
    {
        root.Layer = Layers.Missile;
        root.Add<CircleCollider>(circle => circle.Radius = 0.25f);
        root.Add<Image>(image =>
        {
            image.Sprite = SpriteOf(type);
            image.Area = new(0.57f, 0.95f);
            image.SortingLayer = SortingLayers.Bullet;
        });
        return root.Add<Missile>(missile => missile.FxPivot = root.Child("Exhaust", y: -0.42f).Transform);
    }
}

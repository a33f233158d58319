using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Elements;

/// <summary>What missiles and boosters leave on the field.</summary>
[Templates]
static class ElementTemplates
{
    const int MostBlades = 14;

    /// <summary>The picture of what surrounds a ball, in its diameters. It stands behind all balls, for it reaches over their neighbours.</summary>
    static readonly Vector2 Aura = new(1.6f);

    [Address("SpawnObjects/Flame")]
    public static BaseSpawnObject Flame(SceneObject root)
    {
        var projectile = Touching<FlameProjectile>(root, radius: 0.2f, isOn: false);
        projectile.Looks = [Sprite.Named("element/fire"), Sprite.Named("element/wildfire")];
        projectile.View = Picture(root.Child("Fire"), "element/fire", Aura, SortingLayers.Effect);
        return Kind<FlameController>(root, SpawnObjectType.Flame, flame => flame.Projectile = projectile);
    }

    [Address("SpawnObjects/Frost")]
    public static BaseSpawnObject Frost(SceneObject root)
    {
        var projectile = Touching<FrostProjectile>(root, radius: 0.2f, isOn: false);
        return Kind<FrostController>(root, SpawnObjectType.Frost, frost => frost.Projectile = projectile);
    }

    [Address("SpawnObjects/FrostBlades")]
    public static BaseSpawnObject FrostBlades(SceneObject root)
    {
        FrostBladesProjectile[] blades = [.. Enumerable.Range(0, MostBlades).Select(_ => Blade(root.Child("Blade")))];
        return Kind<FrostBladesController>(root, SpawnObjectType.FrostBlades, ring => ring.Projectiles = blades);
    }

    [Address("SpawnObjects/ChainLightning")]
    public static BaseSpawnObject ChainLightning(SceneObject root)
    {
        var projectile = Touching<ChainLightningProjectile>(root, radius: 0.1f, isOn: false);
        Picture(root.Child("Spark"), "fx/spark", new(1.1f), SortingLayers.Default).Color = Color.Hex(0xFFF09A);
        return Kind<ChainLightningController>(root, SpawnObjectType.ChainLightning, chain => chain.Projectile = projectile);
    }

    /// <summary>The bolt passes behind the balls.</summary>
    [Address("Elements/LightningArc")]
    public static LightningArc Arc(SceneObject root)
    {
        var bolt = Picture(root.Child("Bolt"), "element/bolt", new(1, 0.8f), SortingLayers.Default);
        var ring = Picture(root.Child("Ring"), "element/shock", Aura, SortingLayers.Effect);
        return root.Add<LightningArc>(arc =>
        {
            arc.Bolt = bolt;
            arc.Ring = ring;
        });
    }

    [Address("SpawnObjects/Explosion")]
    public static BaseSpawnObject Explosion(SceneObject root)
    {
        var projectile = Touching<ExplosionProjectile>(root.Child("Wave"), radius: 0.6f, isOn: false);
        projectile.Object.Layer = Layers.ShockWave;
        projectile.TierViews = [(0, Burst(root, 0x9BE7FF)), (4, Burst(root, 0xC48BFF))];
        projectile.ExtraDamageView = Burst(root, 0xFF5A68);
        var circle = Picture(root.Child("Debug"), "ui/ring", Vector2.One, SortingLayers.Front);
        return Kind<ExplosionController>(root, SpawnObjectType.Explosion, explosion =>
        {
            explosion.Projectile = projectile;
            explosion.DebugSpriteRenderer = circle;
        });
    }

    static T Kind<T>(SceneObject root, SpawnObjectType type, Action<T> set)
        where T : BaseSpawnObject, new()
    {
        var kind = root.Add(set);
        kind.SpawnObjectType = type;
        return kind;
    }

    static T Touching<T>(SceneObject at, float radius, bool isOn)
        where T : BaseProjectile, new()
    {
        at.Layer = Layers.Projectile;
        var collider = at.Add<CircleCollider>(circle => circle.Radius = radius);
        collider.IsEnabled = isOn;
        return at.Add<T>(projectile => projectile.Collider2D = collider);
    }

    static FrostBladesProjectile Blade(SceneObject at)
    {
        at.IsActive = false;
        var blade = Touching<FrostBladesProjectile>(at, radius: 0.25f, isOn: true);
        blade.RadiusOffset = 0.1f;
        blade.Trail = at.Child("Trail").Add<Trail>(trail => trail.Sprite = Sprite.Named("fx/trail"));
        blade.Trail.Width = 0.22f;
        blade.Snow = at.Child("Snow").Add<Particles>(Snow);
        Picture(at, "gadget/frost-blade", new(0.36f, 0.86f), SortingLayers.Bullet);
        return blade;
    }

    static void Snow(Particles flakes)
    {
        flakes.Sprite = Sprite.Named("fx/snowflake");
        flakes.InWorld = true;
        flakes.Loops = true;
        flakes.Rate = 14;
        flakes.Lifetime = 0.35f;
        flakes.Size = (0.2f, 0.32f);
        flakes.SizeOverLife = [1, 0];
    }

    static Particles Burst(SceneObject root, int colour) =>
        root.Child("Burst")
            .Add<Particles>(ring =>
            {
                ring.Sprite = Sprite.Named("fx/shockwave");
                ring.Color = Color.Hex(colour);
                ring.Burst = 1;
                ring.Lifetime = 0.4f;
                ring.Size = 5;
                ring.SizeOverLife = [0.2f, 0.75f, 1];
                ring.AlphaOverLife = [1, 1, 0];
            });

    static Image Picture(SceneObject at, string sprite, Vector2 area, int sortingLayer) =>
        at.Add<Image>(image =>
        {
            image.Sprite = Sprite.Named(sprite);
            image.Area = area;
            image.SortingLayer = sortingLayer;
        });
}

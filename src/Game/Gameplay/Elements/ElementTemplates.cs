/*
 * Builds the scene objects of the elements, each under the address in its attribute. Touching
 * gives an object its layer, circle collider and projectile; Kind then adds the controller, links
 * it to the parts built before it and sets its SpawnObjectType. Colliders start switched off,
 * except on the blades, where the whole object is off instead.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Elements;

/// <summary>The templates of fire, frost, lightning and explosions.</summary>
[Templates]
static class ElementTemplates
{
    /// <summary>
    /// Also the upper limit of a ring: FrostBladesController clamps its count to the blades built
    /// here, so perks can't raise it past 14.
    /// </summary>
    const int MostBlades = 14;

    /// <summary>The size of a picture around a ball, in ball diameters.</summary>
    static readonly Vector2 Aura = new(1.6f);

    [Address("SpawnObjects/Flame")]
    public static BaseSpawnObject Flame(SceneObject root)
    {
        var projectile = Touching<FlameProjectile>(root, radius: 0.2f, isOn: false);
        // The order matters, because the sub type is the index: 0 shows fire and 1 shows wildfire.
        projectile.Looks = [Sprite.Named("element/fire"), Sprite.Named("element/wildfire")];
        projectile.View = root.Child("Fire").Paint("element/fire", SortingLayers.Effect, area: Aura);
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
        root.Child("Spark").Paint("fx/spark", SortingLayers.Default, area: new(1.1f)).Color = Color.Hex(0xFFF09A);
        return Kind<ChainLightningController>(root, SpawnObjectType.ChainLightning, chain => chain.Projectile = projectile);
    }

    /// <summary>The bolt passes behind the balls.</summary>
    [Address("Elements/LightningArc")]
    public static LightningArc Arc(SceneObject root)
    {
        var bolt = root.Child("Bolt").Paint("element/bolt", SortingLayers.Default, area: new(1, 0.8f));
        var ring = root.Child("Ring").Paint("element/shock", SortingLayers.Effect, area: Aura);
        return root.Add<LightningArc>(arc =>
        {
            arc.Bolt = bolt;
            arc.Ring = ring;
        });
    }

    [Address("SpawnObjects/Explosion")]
    public static BaseSpawnObject Explosion(SceneObject root)
    {
        // The collider sits on a child because the wave grows by scaling the collider's transform.
        // On the root, the bursts and the debug circle would grow with it.
        var projectile = Touching<ExplosionProjectile>(root.Child("Wave"), radius: 0.6f, isOn: false);
        // Must follow Touching, which has just put the wave on Layers.Projectile.
        projectile.Object.Layer = Layers.ShockWave;
        // Keep the tiers in ascending order, because SetView takes the last one that fits: rows 0
        // to 3 show blue, and rows from 4 on show purple.
        projectile.TierViews = [(0, root.Child("Burst").Spray("blast-blue")), (4, root.Child("Burst").Spray("blast-purple"))];
        projectile.ExtraDamageView = root.Child("Burst").Spray("blast-red");
        var circle = root.Child("Debug").Paint("ui/ring", SortingLayers.Front, area: Vector2.One);
        return Kind<ExplosionController>(root, SpawnObjectType.Explosion, explosion =>
        {
            explosion.Projectile = projectile;
            explosion.DebugSpriteRenderer = circle;
        });
    }

    static T Kind<T>(SceneObject root, SpawnObjectType type, Action<T> set)
        where T : BaseSpawnObject, new()
    {
        // The callback fills in the controller's parts as it is added;
        // FrostBladesController.OnCreate, for one, loops over its blades.
        var kind = root.Add(set);
        kind.SpawnObjectType = type;
        return kind;
    }

    static T Touching<T>(SceneObject at, float radius, bool isOn)
        where T : BaseProjectile, new()
    {
        at.Layer = Layers.Projectile;
        // The collider comes before the projectile, which needs it for Collider2D.
        var collider = at.Add<CircleCollider>(circle => circle.Radius = radius);
        collider.IsEnabled = isOn;
        return at.Add<T>(projectile => projectile.Collider2D = collider);
    }

    static FrostBladesProjectile Blade(SceneObject at)
    {
        // The object as a whole is switched off, so the collider can stay on.
        // FrostBladesController takes an active object to be a blade in flight.
        at.IsActive = false;
        var blade = Touching<FrostBladesProjectile>(at, radius: 0.25f, isOn: true);
        blade.RadiusOffset = 0.1f;
        blade.Trail = at.Child("Trail").Add<Trail>(trail => trail.Sprite = Sprite.Named("fx/trail"));
        blade.Trail.Width = 0.22f;
        blade.Snow = at.Child("Snow").Spray("frost-blade-snow");
        at.Paint("gadget/frost-blade", SortingLayers.Bullet, area: new(0.36f, 0.86f));
        return blade;
    }
}

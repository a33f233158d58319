/*
 * Builds the templates of bullets and their small effects in code. Looks loads the table of looks
 * and gives each entry an address, and Find turns a view id into a template whose shape picks the
 * builder. Each builder goes through Begin, which sets the layer, the collider and the Look
 * object. Begin must come first, because Picture hangs images below Look, and Whirl reads the
 * collider to size the trail.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.Weapons.Bullets.Observers;

namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>The bullets and the small effects that they leave.</summary>
[Templates]
static class BulletTemplates
{
    /// <summary>
    /// The Address attribute and the Assets.Get calls share these constants, so a changed address
    /// stays the same on both sides.
    /// </summary>
    const string SparksAddress = "Bullets/Sparks";
    const string FizzleAddress = "Bullets/Fizzle";
    const string LooksFolder = "BulletLooks";

    /// <summary>The scale of a dart-shaped bullet. The sizes of its parts are divided by the same factor.</summary>
    const float DartScale = 1.75f;

    /// <summary>The opacity of bullets that are fired by the dozen.</summary>
    const float Faint = 0.9f;

    [Address(nameof(GenericBulletPoolDatabase))]
    public static GenericBulletPoolDatabase Looks()
    {
        var looks = ContentData.Load<GenericBulletPoolDatabase>();
        // A look with the identifier "abc" gets "BulletLooks/abc", in the folder that Find serves.
        foreach (var look in looks.Entries)
            look.Address = $"{LooksFolder}/{look.Identifier}";
        return looks;
    }

    /// <summary>
    /// Gives null if the database is missing or has no look with this id.
    /// </summary>
    [Shelf(LooksFolder)]
    public static Template? Find(string viewId) =>
        Assets.Get<GenericBulletPoolDatabase>(nameof(GenericBulletPoolDatabase))?.Find(viewId) is { } look ? Of(look) : null;

    [Address("Bullets/Plain")]
    public static BaseBullet Plain(SceneObject root) =>
        Dart(
            root,
            new()
            {
                Sprite = "shot/bullet-1",
                Scale = 1.15f,
                Glow = new(1, 0.93f, 0.6f),
            }
        );

    [Address("Bullets/Boosted")]
    public static BaseBullet Boosted(SceneObject root) =>
        Dart(
            root,
            new()
            {
                Sprite = "shot/bullet-boosted",
                Scale = 1.15f,
                Glow = new(1, 0.55f, 0.2f),
            }
        );

    [Address(SparksAddress)]
    public static Particles Sparks(SceneObject root) => Effect(root, "bullet-sparks");

    [Address(FizzleAddress)]
    public static Particles Fizzle(SceneObject root) => Effect(root, "bullet-fizzle");

    /// <summary>
    /// A shape without a case of its own becomes a dart.
    /// </summary>
    static Template<BaseBullet> Of(GenericBulletEntry look) => new(look.Identifier, root => look.Shape switch
            {
                BulletShape.Candy => Candy(root, look),
                BulletShape.Pellet => Pellet(root, look),
                BulletShape.Boomerang => Boomerang(root, look),
                BulletShape.Saw => Saw(root, look),
                BulletShape.Orb => Orb(root, look),
                _ => Dart(root, look),
            });

    static DefaultBullet Dart(SceneObject root, GenericBulletEntry look)
    {
        // Set before the bullet is added, because BaseBullet.OnCreate takes its DefaultScale from
        // here.
        root.Transform.LocalScale = new(DartScale);
        var bullet = Begin<DefaultBullet>(root, root.Add<BoxCollider>());
        // The root enlarges everything below it, so this cancels its scale: for a look of 1.15,
        // 1.15 / 1.75 is about 0.66, and the root brings the picture back to 1.15.
        float scale = look.Scale / DartScale;
        bullet.MinSize = new Vector2(0.2f, 0.44f) * scale;
        bullet.MaxSize = new Vector2(0.5f, 0.6f) * scale;
        Tail(bullet, look.Glow, new Vector2(0.2f, 0.6f) * scale);
        Picture(bullet, look.Sprite, scale).Alpha = Faint;
        return bullet;
    }

    static DefaultBullet Candy(SceneObject root, GenericBulletEntry look)
    {
        var bullet = Dart(root, look);
        // Dart adds the tail first and the picture last, so the last image is the picture. Another
        // order there would hand over the streak.
        root.Add<CandyBulletView>(candy => candy.SpriteRenderer = root.All<Image>()[^1]);
        return bullet;
    }

    static BaseBullet Pellet(SceneObject root, GenericBulletEntry look)
    {
        var bullet = Round<BaseBullet>(root, 0.16f * look.Scale);
        // Round doesn't scale the root, so nothing is divided here as it is in Dart.
        Tail(bullet, look.Glow, new Vector2(0.2f, 0.6f) * look.Scale);
        Picture(bullet, look.Sprite, look.Scale).Alpha = Faint;
        // The spawner keeps its default mask, Lifetime, so a pellet fizzles when its time runs out
        // but not when it hits or leaves the screen.
        root.Add<BulletHitDestroyEffectSpawner>(spawner => spawner.DestroyFxPrefab = Assets.Get<Template>(FizzleAddress));
        return bullet;
    }

    static BaseBullet Boomerang(SceneObject root, GenericBulletEntry look)
    {
        var bullet = Round<BaseBullet>(root, 0.34f * look.Scale);
        bullet.BallHitAction = HapticsActions.BoomerangHitBall;
        bullet.WallHitAction = HapticsActions.BoomerangHitWall;
        bullet.RickochetClipName = "Tick";
        // Order 0 puts the glow behind the main picture, which has order 1. The glow has its own
        // holder, so it doesn't spin.
        root.Add<BoomerangGlow>(glow => glow.SpriteRenderer = Picture(bullet, "fx/glow", 0.9f * look.Scale, order: 0));
        Whirl(bullet, look, degreesPerSecond: 1000);
        // This must follow Whirl, which creates the trail. Each hit multiplies the start's opacity
        // by 0.7, so it goes from 0.7 to 0.49 and then 0.343; white leaves the end colour as it
        // is.
        root.Add<BulletTraceHitColorChanger>(changer =>
        {
            changer.Trail = bullet.Trail!;
            changer.StartColorMultiplier = new(1, 1, 1, 0.7f);
            changer.EndColorMultiplier = Color.White;
        });
        return bullet;
    }

    static BaseBullet Saw(SceneObject root, GenericBulletEntry look)
    {
        var bullet = Round<BaseBullet>(root, 0.32f * look.Scale);
        bullet.BallHitAction = HapticsActions.SawHitBall;
        // The minus sign makes the saw spin the other way from the boomerang and the orb.
        Whirl(bullet, look, degreesPerSecond: -800);
        root.Add<BulletHitEffectSpawner>(spawner => spawner.HitFxPrefab = Assets.Get<Template>(SparksAddress));
        return bullet;
    }

    static BfgBullet Orb(SceneObject root, GenericBulletEntry look)
    {
        var bullet = Round<BfgBullet>(root, 0.55f * look.Scale);
        // BfgBullet fetches these two effects at each shot.
        bullet.FxEnum = FxEnum.FxBFG_1;
        bullet.FxEnumShoot = FxEnum.FxCannonFlashBFG_1;
        Whirl(bullet, look, degreesPerSecond: 300);
        return bullet;
    }

    static T Round<T>(SceneObject root, float radius)
        where T : BaseBullet, new() => Begin<T>(root, root.Add<CircleCollider>(circle => circle.Radius = radius));

    /// <summary>
    /// The collider must sit on the root itself, next to the bullet.
    /// </summary>
    static T Begin<T>(SceneObject root, Collider trigger)
        where T : BaseBullet, new()
    {
        root.Layer = Layers.Bullet;
        return root.Add<T>(bullet =>
        {
            bullet.Trigger = trigger;
            bullet.Look = root.Child("Look").Transform;
            bullet.BallHitAction = HapticsActions.ProjectileHitBall;
        });
    }

    static Image Picture(BaseBullet bullet, string sprite, float scale, int order = 1)
    {
        var holder = bullet.Look.Object.Child("Picture");
        // The scale goes on a holder, because BaseBullet.ScaleLook overwrites the scale of Look at
        // every shot.
        holder.Transform.LocalScale = new(scale);
        return holder.Paint(sprite, SortingLayers.Bullet, order);
    }

    /// <summary>Adds a streak to the bullet. Trails would cost too much time with hundreds of bullets.</summary>
    static void Tail(BaseBullet bullet, Color color, Vector2 size)
    {
        var tail = Picture(bullet, "fx/streak", 1, order: 0);
        tail.Area = size;
        // With the pivot at its top edge, the streak reaches backwards from the bullet's centre,
        // since a bullet at angle 0 flies up.
        tail.Pivot = new(0.5f, 1);
        tail.Color = Pale(color).WithAlpha(0.3f);
    }

    /// <summary>Adds a spinning picture and a trail, and lets the bullet grow as it leaves the muzzle.</summary>
    static void Whirl(BaseBullet bullet, GenericBulletEntry look, float degreesPerSecond)
    {
        // The spin goes on the picture, not the root, whose angle BaseBullet.TurnTo sets to the
        // flight direction.
        Picture(bullet, look.Sprite, look.Scale).Object.Add<BulletSpin>(spin => spin.DegreesPerSecond = degreesPerSecond);
        // The bullet starts at 0.55 of its size and is full-grown after 0.12 seconds; halfway, at
        // 0.06, it has 0.775.
        bullet.Object.Add<BulletSpawnSizeTweener>(tweener => tweener.ScaleCurvePerTime = Curve.Linear((0, 0.55f), (0.12f, 1)));
        bullet.Trail = bullet.Object.Add<Trail>(trail =>
        {
            trail.SortingLayer = SortingLayers.Bullet;
            // Keeps the trail behind the pictures, which have orders 0 and 1.
            trail.Order = -1;
            trail.Lifetime = 0.14f;
            // The cast needs a bullet from Round; the box of a dart would throw. A radius of 0.34
            // gives a width of 0.476.
            trail.StartWidth = ((CircleCollider)bullet.Trigger).Radius * 1.4f;
            trail.StartColor = Pale(look.Glow);
            trail.EndColor = look.Glow with { A = 0 };
        });
    }

    /// <summary>Makes a colour paler, so that tails and trails stand out against the sky.</summary>
    static Color Pale(Color color) => Color.Lerp(color, Color.White, 0.5f) with { A = 0.7f };

    static Particles Effect(SceneObject root, string look)
    {
        // BulletObserver.Spawn keeps no reference to the effect, so it has to return to its pool
        // by itself.
        root.Add<PushToPoolAfterDelay>(push => push.DespawnAfter = 0.25f);
        return root.Spray(look, SortingLayers.Effect);
    }
}

namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>Something on a bullet, or below it, that answers the bullet's start, hits and end.</summary>
public abstract class BulletObserver : Component
{
    protected BaseBullet Bullet { get; private set; } = null!;

    // For good, not at each shot: a bullet that sleeps raises nothing, and subscribing makes garbage.
    protected override void OnCreate()
    {
        Bullet = Object.Above<BaseBullet>()!;
        Bullet.OnSpawn += OnBulletSpawned;
        Bullet.OnHit += OnBulletHit;
        Bullet.OnDestroyed += OnBulletDestroy;
    }

    protected virtual void OnBulletSpawned() { }

    protected virtual void OnBulletHit() { }

    protected virtual void OnBulletDestroy(BulletDestroyReason reason) { }

    /// <summary>Shows a pooled effect here; the effect takes itself back.</summary>
    protected void Spawn(Template? effect)
    {
        if (effect is not null)
            BulletPools.Of(effect).Pop(Transform.Position);
    }
}

/// <summary>Shows an effect at each hit.</summary>
public sealed class BulletHitEffectSpawner : BulletObserver
{
    public Template? HitFxPrefab;

    protected override void OnBulletHit() => Spawn(HitFxPrefab);
}

/// <summary>Shows an effect where the bullet ends.</summary>
public sealed class BulletHitDestroyEffectSpawner : BulletObserver
{
    public Template? DestroyFxPrefab;

    /// <summary>An end without a reason always counts.</summary>
    public BulletDestroyReason ReasonMask = BulletDestroyReason.Lifetime;

    protected override void OnBulletDestroy(BulletDestroyReason reason)
    {
        if ((reason & ~ReasonMask) == 0)
            Spawn(DestroyFxPrefab);
    }
}

/// <summary>Lets the bullet grow as it leaves the muzzle.</summary>
public sealed class BulletSpawnSizeTweener : BulletObserver
{
    public Curve ScaleCurvePerTime = Curve.Constant(1);

    protected override void OnUpdate()
    {
        IsEnabled = Bullet.Age < ScaleCurvePerTime.End;
        Transform.LocalScale = Bullet.TargetScale * (IsEnabled ? ScaleCurvePerTime.At(Bullet.Age) : 1);
    }

    protected override void OnBulletSpawned()
    {
        IsEnabled = true;
        OnUpdate();
    }
}

/// <summary>Tints the trail further with every hit.</summary>
public sealed class BulletTraceHitColorChanger : BulletObserver
{
    public Color StartColorMultiplier = new(0.25f, 1, 0.25f, 5);
    public Color EndColorMultiplier = new(0.25f, 1, 0.25f, 5);

    [Given]
    public Trail Trail = null!;

    (Color Start, Color End)? defaultColors;

    protected override void OnBulletSpawned() => (Trail.StartColor, Trail.EndColor) = defaultColors ??= (Trail.StartColor, Trail.EndColor);

    protected override void OnBulletHit() =>
        (Trail.StartColor, Trail.EndColor) = (Tinted(Trail.StartColor, StartColorMultiplier), Tinted(Trail.EndColor, EndColorMultiplier));

    static Color Tinted(Color color, Color by) => (color * by) with { A = Math.Min(color.A * by.A, 1) };
}

/// <summary>A glow that fades in when the boomerang turns for home.</summary>
public sealed class BoomerangGlow : BulletObserver
{
    public float ChangeAlphaDuration = 0.15f;

    [Given]
    public Image SpriteRenderer = null!;

    protected override void OnUpdate()
    {
        if (Bullet.State == BulletState.Return)
            SpriteRenderer.Alpha = Mathf.MoveTowards(SpriteRenderer.Alpha, 1, Time.Delta / ChangeAlphaDuration);
    }

    protected override void OnBulletSpawned() => SpriteRenderer.Alpha = 0;
}

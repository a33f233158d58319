using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Fx;

namespace Tumbrix.Gameplay.Drops.Kinds;

/// <summary>A drop that charges an ultimate. It bounces like a ball, and breaks after a set number of bounces.</summary>
public sealed class BounceDrop : GenericDrop
{
    /// <summary>Floor contacts within this time count as one bounce.</summary>
    const float BounceSeconds = 0.1f;

    [Given]
    public Transform RendererTransform = null!;

    [Given]
    public Trail Trail = null!;

    public BounceDropType BounceDropType;

    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    Vector2 velocity;
    float angularVelocity;
    int dropOnGroundCount;
    double lastBounceTime;

    /// <summary>Null if the drop was spawned as a plain generic drop.</summary>
    public BounceDropConfig? Config { get; private set; }

    public override void Init(DropData drop, bool infiniteLifetime)
    {
        Config = null;
        base.Init(drop, infiniteLifetime);
    }

    internal void Init(DropData drop, BounceDropConfig config)
    {
        Lifetime.TotalDuration = config.Lifetime;
        Lifetime.DelayBeforeFade = config.FadeLifetime;
        Lifetime.OverrideDefaults = !config.IsCoinMode;
        Init(drop, infiniteLifetime: true);
        Config = config;
        dropOnGroundCount = 0;
        lastBounceTime = double.NegativeInfinity;
        velocity = new(Rng.Unit() < 0.5f ? config.SpawnVelocityX : -config.SpawnVelocityX, config.SpawnVelocityY);
        angularVelocity = Rng.Look.Unit() < 0.5f ? 1 : -Rng.Look.Range(25, 75);
        RendererTransform.LocalScale = new(config.ScaleSize, config.ScaleSize, 1);
        Trail.Clear();
    }

    public override void OnPickedUp()
    {
        base.OnPickedUp();
        Trail.Clear();
    }

    protected override void Move()
    {
        if (Config is { IsMovedLikeBall: true } config && !NeedMoveToCannon)
            MoveLikeBall(config);
        else
            base.Move();
    }

    void MoveLikeBall(BounceDropConfig config)
    {
        // Time.SmoothDelta is scaled already, so slow motion counts twice here, as it does for the balls.
        float seconds = Time.SmoothDelta * Time.Scale * remoteConfigsManager.BallCoreConfig.BallSpeedMultiplier;
        velocity.Y += config.Gravity * seconds;
        var position = Transform.Position += new Vector3(velocity * seconds, 0);
        Transform.LocalAngle += angularVelocity * seconds;
        if (Math.Abs(position.X) + Radius > Field.HalfWidth && position.X * velocity.X > 0)
            velocity.X = -velocity.X;
        if (HasFloor && position.Y <= Radius)
            Bounce(config);
    }

    void Bounce(BounceDropConfig config)
    {
        velocity.Y = config.BounceStrength * remoteConfigsManager.BallCoreConfig.BallJumpHeightMultiplier;
        if (Time.RealNow - lastBounceTime < BounceSeconds)
            return;
        lastBounceTime = Time.RealNow;
        int bouncesLeft = config.DropOnGroundCount - ++dropOnGroundCount;
        if (bouncesLeft == 1)
            Blink();
        else if (bouncesLeft <= 0)
        {
            fxManager.BounceDropBreakFx(BounceDropType, Transform.Position);
            Expire();
        }
    }
}

/// <summary>The ultimate that a bouncing drop charges.</summary>
public enum BounceDropType
{
    BFG = 0,
    Laser = 1,
}

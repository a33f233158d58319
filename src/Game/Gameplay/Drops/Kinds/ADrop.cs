/*
 * Carries a pooled drop through its life: Init resets and throws it, Move runs in each unpaused
 * frame, and OnPickedUp or Expire ends its time in play. A drop doesn't remove itself, as Expire
 * only sends DropTimeoutSignal and leaves the rest to the listener. Since the same object is used
 * again, Init has to undo what a pick-up, a pull, blinking or scaling has left behind. A subclass
 * that overrides Init must therefore call the base version.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Surroundings;

namespace Tumbrix.Gameplay.Drops.Kinds;

/// <summary>Something that the cannon can collect.</summary>
public abstract class ADrop : Component
{
    const float UsualBlinkSeconds = 2;
    const float OneBlinkSeconds = 0.15f;
    const float PullPerFrame = 0.1f;

    [Given]
    public CircleCollider CircleCollider = null!;

    /// <summary>The picture that says what the drop is.</summary>
    [Given]
    public Image Icon = null!;

    public LifetimeSettings Lifetime = new();

    /// <summary>The sound of the drop's bounces, if they have one.</summary>
    public string? BounceSoundName;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly EnvironmentCollidersController environmentCollidersController = null!;

    readonly List<Image> renderers = [];

    public DropData DropData { get; private set; } = new();
    internal DropMotion Motion { get; } = new();
    public bool IsPickedUp { get; private set; }
    internal bool NeedMoveToCannon { get; private set; }

    protected float Radius => CircleCollider.Radius * Transform.LocalScale.X;
    protected bool HasFloor => environmentCollidersController.BounceOnFloor;

    protected override void OnCreate() => Object.All(renderers, inactive: true);

    protected override void OnUpdate()
    {
        // Drag and pull don't depend on the time scale. Without this check, they would go on during a pause.
        if (Time.Scale > 0)
            Move();
    }

    /// <summary>Prepares the drop for a new use, and throws it.</summary>
    public virtual void Init(DropData drop, bool infiniteLifetime)
    {
        DropData = drop;
        IsPickedUp = false;
        NeedMoveToCannon = false;
        IsEnabled = CircleCollider.IsEnabled = true;
        Transform.LocalScale = Vector3.One;
        // This has to precede the Start calls, or it would stop the new countdown too.
        StopAgeing();
        if (!infiniteLifetime && !Lifetime.OverrideDefaults)
            Start(Age(remoteConfigsManager.GameCoreConfig.DropLifetime, UsualBlinkSeconds));
        // Drops with their own settings age by them, unless they are meant to end on the floor.
        // ShowFadeForStart starts this countdown even if the lifetime is infinite.
        if (Lifetime.ShowFadeForStart || (!infiniteLifetime && Lifetime is { OverrideDefaults: true, DestroyByEarth: false }))
            Start(Age(Lifetime.TotalDuration, Lifetime.DelayBeforeFade));
        // The position is already set by the pool, and its side of the field decides whether the
        // throw goes left or right.
        Motion.Throw(Transform.Position.X);
    }

    /// <summary>From now on the drop neither expires nor touches a cannon.</summary>
    public virtual void OnPickedUp()
    {
        IsPickedUp = true;
        NeedMoveToCannon = false;
        CircleCollider.IsEnabled = false;
        StopAgeing();
    }

    /// <summary>Pulls the drop to the cannon, and ends the countdown of its lifetime.</summary>
    internal void PullToCannon()
    {
        NeedMoveToCannon = true;
        StopAgeing();
    }

    internal void StopAgeing()
    {
        StopAll();
        foreach (var renderer in renderers)
        {
            // Blinking can be cut off at a low alpha, so the picture is made opaque again.
            Tween.KillAll(renderer);
            renderer.Alpha = 1;
        }
    }

    protected virtual void Move()
    {
        var position = Motion.Step(Transform.Position.AsVector2(), Radius, Time.SmoothDelta, HasFloor, remoteConfigsManager.GameCoreConfig);
        if (NeedMoveToCannon && cannonManager.GetMainCannon() is { } cannon)
        {
            // A rest shorter than PullPerFrame is covered in one step, so the pull doesn't
            // overshoot and a zero vector is not normalized. With the cannon 0.25 away and no
            // other motion, the steps are 0.1, 0.1 and 0.05.
            var way = cannon.Transform.Position.AsVector2() - position;
            position += way.Length() <= PullPerFrame ? way : Vector2.Normalize(way) * PullPerFrame;
        }
        Transform.Position = new(position, 0);
        if (Motion.HasBounced)
            OnBounced();
    }

    protected void Blink()
    {
        foreach (var renderer in renderers)
        {
            Tween.KillAll(renderer);
            renderer.FadeTo(Lifetime.FadePower, OneBlinkSeconds).From(1).Loops(Tween.Forever, LoopType.YoYo);
        }
    }

    protected void Expire() => signalHub.Get<DropTimeoutSignal>().Dispatch(this);

    void OnBounced()
    {
        if (BounceSoundName is not null && !NeedMoveToCannon)
            audioManager.PlaySound(BounceSoundName, pitch: Rng.Look.Range(0.9f, 1.15f));
        // Such a drop ends when it first bounces off the floor. A landing too slow to throw it up
        // again doesn't lead here.
        if (Lifetime is { OverrideDefaults: true, DestroyByEarth: true })
            Expire();
    }

    IEnumerator<Wait> Age(float seconds, float blinkSeconds)
    {
        // The blinking is part of the total: with 6 and 1.5 seconds, it starts at 4.5 and the drop
        // expires at 6.
        yield return Wait.Seconds(seconds - blinkSeconds);
        Blink();
        yield return Wait.Seconds(blinkSeconds);
        Expire();
    }
}

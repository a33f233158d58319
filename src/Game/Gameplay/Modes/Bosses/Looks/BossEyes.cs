using Tumbrix.Gameplay.Cannon;

namespace Tumbrix.Gameplay.Modes.Bosses.Looks;

/// <summary>Makes a boss look at the cannon, and blink every few seconds.</summary>
public sealed class BossEyes : Component
{
    internal const string Clip = nameof(Clip);

    const float BlinkEvery = 4;
    const float GlanceSeconds = 0.2f;

    [Given]
    public Transform Pupils = null!;

    [Given]
    public Animator EyesAnimator = null!;

    /// <summary>The position of the pupils while the cannon is on the right. For a cannon on the left, the position is mirrored.</summary>
    public Vector3 Glance = new(0.1f, -0.09f, 0);
    public bool NeedRotate = true;

    /// <summary>The pupils turn by the angle to the cannon, divided by this number.</summary>
    public float Multiplier = 7;

    [Inject]
    readonly CannonManager cannonManager = null!;

    Tween pupilsTween;
    float animationTime = BlinkEvery;
    bool isPaused;

    /// <summary>Makes the eyes stare straight ahead, without blinking.</summary>
    internal void Pause()
    {
        isPaused = true;
        pupilsTween.Kill();
        Pupils.LocalPosition = default;
        Pupils.LocalAngle = 0;
    }

    internal void Resume() => isPaused = false;

    protected override void OnUpdate()
    {
        if (isPaused)
            return;
        if (NeedRotate && !pupilsTween.IsActive && cannonManager.GetMainCannon() is { } cannon)
            LookAlong(cannon.Transform.Position - Pupils.Position);
        animationTime -= Time.Delta;
        if (animationTime > 0)
            return;
        animationTime = BlinkEvery;
        EyesAnimator.Trigger(Clip);
    }

    void LookAlong(Vector3 way)
    {
        Pupils.LocalAngle = Mathf.DeltaAngle(-90, MathF.Atan2(way.Y, way.X) * Mathf.Rad2Deg) / Multiplier;
        pupilsTween = Pupils.MoveLocalTo(Glance with { X = way.X > 0 ? Glance.X : -Glance.X }, GlanceSeconds);
    }
}

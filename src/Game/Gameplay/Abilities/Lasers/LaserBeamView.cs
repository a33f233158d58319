using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Markers;
using Tumbrix.Gameplay.Fx.Pools;

namespace Tumbrix.Gameplay.Abilities.Lasers;

/// <summary>
/// One beam of the laser. The main beam also controls the beams beside it. Pooled effects show the light, and the glare on a ball.
/// </summary>
public sealed class LaserBeamView : Component
{
    const float AddToLifetime = 0.16f;

    /// <summary>Seconds before the beam widens, so that the emitter begins to grow first.</summary>
    const float OpeningDelay = 0.06f;
    const float ChangeSeconds = 0.12f;
    static readonly Vector3 Thread = new(0.04f, 1, 1);

    public LaserBeamView[] SubViews = [];
    public FxEnum FxEnum;
    public FxEnum FxCollisionEnum;

    /// <summary>Null for a beam that does not swing.</summary>
    public Sweep? AnimationSettings;

    [Inject]
    readonly FxManager fxManager = null!;

    readonly Hit[] nearest = new Hit[1];
    SceneObject? beamEffect;
    SceneObject? hitEffect;
    Tween sweep;
    Tween opening;

    internal void Show(float duration)
    {
        Object.IsActive = true;
        beamEffect = fxManager.GetLaserVFXByEnum(FxEnum);
        beamEffect?.Transform.SetParent(Transform);
        beamEffect?.Transform.LocalPosition = Vector3.Zero;
        beamEffect?.Transform.LocalAngle = 0;
        if (beamEffect is not null)
            opening = beamEffect.Transform.ScaleTo(1, ChangeSeconds).From(Thread).Ease(Ease.OutBack).Delay(OpeningDelay).OnRealTime();
        if (duration > 0 && beamEffect?.Get<LaserVFXController>() is { } light)
        {
            light.ManageDisabledObjects(light.IsNewGlowEffect);
            foreach (var particles in light.GetLifetimeEffects())
                particles.Lifetime = duration + AddToLifetime;
        }
        foreach (var beside in SubViews)
            beside.Show(duration);
        if (AnimationSettings is not { } swing)
            return;
        Transform.LocalAngle = swing.StartAngle;
        sweep = Transform.RotateLocalTo(swing.EndAngle, swing.Period).Ease(Ease.InOutSine).Loops(swing.LoopsCount, LoopType.YoYo);
    }

    /// <param name="holder">The parent of the light while the light thins out. The beam itself is switched off at once.</param>
    internal void Hide(Transform holder)
    {
        sweep.Kill();
        opening.Kill();
        HideHitEffect();
        foreach (var beside in SubViews)
            beside.Hide(holder);
        if (beamEffect is { } light)
        {
            light.Transform.SetParent(holder, keepWorld: true);
            Departure.Begin(light, Thread, () => fxManager.PushLaserVFXByEnum(FxEnum, light), ChangeSeconds);
        }
        beamEffect = null;
        Object.IsActive = false;
    }

    /// <summary>Puts the glare on the first ball in each beam's way.</summary>
    internal void MarkHits()
    {
        if (Physics.Ray(Transform.Position.XY, Transform.Up.XY, Beam.Reach, Layers.BallMask, nearest) > 0)
            ShowHitEffect(nearest[0].Point);
        else
            HideHitEffect();
        foreach (var beside in SubViews)
            beside.MarkHits();
    }

    void ShowHitEffect(Vector2 position)
    {
        if (hitEffect is null)
        {
            hitEffect = fxManager.GetLaserCollisionVFXByEnum(FxCollisionEnum);
            hitEffect?.Transform.SetParent(Transform);
        }
        hitEffect?.Transform.Position = position.XYZ;
    }

    void HideHitEffect()
    {
        fxManager.PushLaserCollisionVFXByEnum(FxCollisionEnum, hitEffect);
        hitEffect = null;
    }

    /// <summary>A swing between two angles, in degrees. The period is the time from one angle to the other.</summary>
    public sealed record Sweep(float StartAngle, float EndAngle, float Period, int LoopsCount);
}

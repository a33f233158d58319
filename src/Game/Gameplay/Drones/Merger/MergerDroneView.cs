/*
 * Plays the effects of the merger spell and swings the drone's capes. SetAttackState opens and
 * closes a cast, and between the two PlayInteractionBegin, PlayHat and PlayOutcome follow the
 * field's progress. StopAllEffects clears whatever is left when a cast is broken off.
 */
namespace Tumbrix.Gameplay.Drones.Merger;

/// <summary>Shows the merger drone with its cape, and the effects of its spell.</summary>
sealed class MergerDroneView : BaseDroneView
{
    const float HatGlowSeconds = 0.7f;
    const float CapeSwing = 50;
    const float CapeFlutter = 4;

    /// <summary>The cape of each model.</summary>
    public List<Transform> Capes = [];

    [Given]
    public SceneObject HatGlow = null!;

    [Given]
    public Particles StartEffect = null!;

    /// <summary>Sparks that fly inwards from a circle of radius 1.</summary>
    [Given]
    public Particles InteractionEffect = null!;

    [Given]
    public Particles HatEffect = null!;

    [Given]
    public Particles SkipEffect = null!;

    [Given]
    public Particles ExplosionEffect = null!;

    Tween hatGlow;
    bool isCasting;

    public bool IsCapeSwinging { get; set; }

    public void SetAttackState(bool isAttack)
    {
        // Repeated calls with the same value do nothing, so the start effect and the punch don't
        // restart in the middle of a cast.
        if (isCasting == isAttack)
            return;
        isCasting = isAttack;
        if (!isAttack)
        {
            StartEffect.Stop();
            return;
        }
        StartEffect.Play();
        Transform.PunchScale(new(0.25f), HatGlowSeconds, vibrato: 4);
        HatGlow.IsActive = true;
        hatGlow = Tween.After(HatGlowSeconds, () => HatGlow.IsActive = false).OnRealTime().TiedTo(Object);
    }

    public void PlayInteractionBegin(float radius)
    {
        InteractionEffect.Play();
        // A scaling left from an earlier cast would compete with the new one for the same
        // transform.
        Tween.KillAll(InteractionEffect.Transform);
        // The sparks start on a circle of radius 1, so the radius itself serves as the scale.
        InteractionEffect.Transform.ScaleTo(radius, 0.3f).From(1);
    }

    public void PlayHat() => HatEffect.Play();

    public void PlayOutcome(bool hasMerged)
    {
        HatEffect.Stop();
        InteractionEffect.Stop();
        (hasMerged ? ExplosionEffect : SkipEffect).Play();
    }

    public void StopAllEffects()
    {
        // The glow is switched off by hand because killing the tween also drops the callback that
        // would have done it.
        hatGlow.Kill();
        HatGlow.IsActive = false;
        foreach (var effect in (Particles[])[StartEffect, InteractionEffect, HatEffect, SkipEffect, ExplosionEffect])
            effect.Stop(clear: true);
    }

    public override void SetVelocity(Vector2 share)
    {
        base.SetVelocity(share with { Y = 0 });
        // The cape trails against the flight: a share of 0.5 gives -25, plus a flutter of at most
        // 4 either way. When swinging is off the target is 0, so the capes settle back.
        float swing = IsCapeSwinging ? -CapeSwing * Math.Clamp(share.X, -1, 1) + CapeFlutter * MathF.Sin((float)Time.Now * 7) : 0;
        // Each call covers a fifth of the remaining gap: from 0 towards -50 the angle goes to -10,
        // then -18.
        foreach (var cape in Capes)
            cape.LocalAngle = Mathf.Lerp(cape.LocalAngle, swing, 0.2f);
    }
}

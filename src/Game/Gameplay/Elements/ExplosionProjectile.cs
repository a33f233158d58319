/*
 * Grows a circle collider by scaling its transform, and acts both as a projectile and as a shock
 * wave. Arm must come first: it stores the tier and leaves the wave switched off at its starting
 * size. SetActive then starts or stops the growth that OnUpdate applies.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Elements;

/// <summary>The growing wave of an explosion, which hurts each ball that it reaches.</summary>
public sealed class ExplosionProjectile : BaseProjectile, IShockWave
{
    /// <summary>Each view is used from its <c>FromTier</c> on, until the next view takes over.</summary>
    public (int FromTier, Particles View)[] TierViews = [];

    [Given]
    public Particles ExtraDamageView = null!;

    ExplosionConfig config = null!;
    bool isFirstFrame;

    internal Transform ExplosionTransform => Collider2D.Transform;

    internal void Arm(ExplosionConfig tier, float damage)
    {
        config = tier;
        // The push is 0 here because GetPushForce supplies the tier's force.
        Init(damage, tier.CanApplyStayDamage ? DamageFrequency.StayDamagePerSecond : DamageFrequency.DamagePerHit, pushForce: 0);
        ((CircleCollider)Collider2D).Radius = tier.ExplosionWaveDefaultRadius;
        ExplosionTransform.LocalScale = Vector3.One;
        SetActive(false);
    }

    internal void SetActive(bool isActive)
    {
        Collider2D.IsEnabled = isActive;
        // Holds back the growth for one update, so that the wave starts out at its default radius.
        isFirstFrame = true;
    }

    /// <param name="id">The row of the explosion's configuration, or -1 for no view.</param>
    internal void SetView(int id, bool isExtraDamage)
    {
        ExtraDamageView.Object.IsActive = false;
        foreach (var (_, view) in TierViews)
            view.Object.IsActive = false;
        // If no tier fits, as with -1, LastOrDefault gives an empty tuple whose View is null, and
        // nothing is shown.
        var shown = isExtraDamage ? ExtraDamageView : TierViews.LastOrDefault(tier => tier.FromTier <= id).View;
        shown?.Object.IsActive = true;
    }

    public override bool CanDamage(ABallController ball) => true;

    public float GetPushForce() => config.ShockWaveForce;

    public bool CauseDamage() => true;

    public long GetDamage(int levelOffset) => (long)DamageValue;

    public ShockWaveActivationInfo GetShockWaveActivationInfo(Collider collider) => default;

    protected override void OnUpdate()
    {
        // The growth is linear: at speed 25, a step of 0.02 seconds adds 0.5 to the scale, which
        // takes a radius of 0.6 to 0.9.
        if (Collider2D.IsEnabled && !isFirstFrame)
            ExplosionTransform.LocalScale += new Vector3(config.ExplosionWaveScaleSpeed * Time.Delta);
        isFirstFrame = false;
    }
}

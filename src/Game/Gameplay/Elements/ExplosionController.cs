/*
 * Runs a blast from arming to disposal. Init must come first: it stores the tier, arms the
 * projectile and picks its view, then explodes at once if the tier says so. Otherwise the blast
 * waits for a call to ExplodeWithFx. That call switches the wave on, plays the effect, sound and
 * vibration, and starts Live, which ends the wave and later the whole object.
 */
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Elements;

/// <summary>A blast, with its effect, sound and vibration.</summary>
public sealed class ExplosionController : BaseElementController
{
    /// <summary>The effect is a child of the wave, and has its full size when the wave has grown sixteenfold.</summary>
    const float EffectScale = 0.0625f;

    [Given]
    public ExplosionProjectile Projectile = null!;

    [Given]
    public Image DebugSpriteRenderer = null!;

    [Inject]
    readonly BoostersManager boostersManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    ExplosionConfig config = null!;
    FxObject? explosionVFX;
    Routine? lifetime;

    public override void Init(int subTypeId, AItemConfig? itemConfig)
    {
        config = RemoteConfigsManager.ExplosionConfigs.Configs.Row(subTypeId);
        Projectile.Arm(config, Math.Max(1, (float)config.DamageFormula.ComputeForItem(itemConfig)));
        DebugSpriteRenderer.IsEnabled = false;
        // The circle's picture is 1 by 1, so its scale is a diameter: a radius of 0.6 gives 1.2.
        DebugSpriteRenderer.Transform.LocalScale = new(2 * config.ExplosionWaveDefaultRadius);
        // A blast without an item passes -1, which is below the first tier, so no view is shown.
        Projectile.SetView(
            itemConfig is null ? -1 : subTypeId,
            itemConfig is not null && boostersManager.IsBoosterUpActive(BoostersType.DoubleDamage)
        );
        if (config.ExplodeAutomatically)
            ExplodeWithFx(config.ExplosionVFX, parentTransform: null);
    }

    /// <param name="parentTransform">Gives the effect its rotation.</param>
    public void ExplodeWithFx(FxEnum fx, Transform? parentTransform)
    {
        Projectile.SetActive(true);
        ShowEffect(fx, parentTransform);
        if (!string.IsNullOrWhiteSpace(config.ExplosionSound))
            AudioManager.PlaySound(config.ExplosionSound);
        DebugSpriteRenderer.IsEnabled = RemoteConfigsManager.ExplosionConfigs.DebugViewEnabled;
        hapticsController.PlayAction(config.ExplodeHaptics);
        // If the blast is set off again, the earlier routine must not end the new wave too soon.
        Stop(lifetime);
        if (config.Lifetime > 0)
            lifetime = Start(Live());
    }

    public override void Dispose()
    {
        Stop(lifetime);
        EndEffect();
    }

    void ShowEffect(FxEnum fx, Transform? parentTransform)
    {
        EndEffect();
        // The wave's transform is the parent, so the effect grows along with the collider.
        explosionVFX = fxManager.PopBoosterExplosion(fx, Transform.Position, Projectile.ExplosionTransform);
        explosionVFX?.Transform.LocalScale = new(EffectScale);
        if (parentTransform is not null && explosionVFX is FxObjectWithEmitters effect)
            effect.RotateEmitters(parentTransform.Rotation);
    }

    // An effect that has played out may belong to another explosion by now.
    void EndEffect()
    {
        if (explosionVFX?.Transform.Parent == Projectile.ExplosionTransform)
            explosionVFX.Despawn();
        explosionVFX = null;
    }

    /// <summary>
    /// With the default times, the wave hurts for 1 second and the object is disposed of after 2.
    /// Switching the projectile off also stops the growth, so the effect keeps its final size
    /// meanwhile.
    /// </summary>
    IEnumerator<Wait> Live()
    {
        yield return Wait.Seconds(config.Lifetime);
        Projectile.SetActive(false);
        yield return Wait.Seconds(config.ExtraLifetime);
        DisposeSpawnObject();
    }
}

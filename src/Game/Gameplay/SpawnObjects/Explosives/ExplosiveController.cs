/*
 * Runs a charge from its set-up to its explosion. Init hands a config row to the projectile and
 * may start a timer. The projectile's damage event and that timer both lead to Break, which hides
 * the body, plays the effects and ends the charge's use through OnDestroyObject.
 */
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.SpawnObjects.Explosives;

/// <summary>An explosive charge in the field. It breaks when a ball touches it or when its time is up.</summary>
sealed class ExplosiveController : BoostedSpawnObject
{
    [Given]
    public ExplosiveProjectile Projectile = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    Routine? lifetime;

    public override void Init(int subTypeId, AItemConfig? itemConfig)
    {
        var config = Projectile.Config = RemoteConfigsManager.ExplosiveConfigs.Configs.Row(subTypeId);
        var frequency = config.CanApplyStayDamage ? DamageFrequency.StayDamagePerSecond : DamageFrequency.DamagePerHit;
        Projectile.Object.IsActive = true;
        Projectile.Init(DamageOf(config.DamageFormula, itemConfig), frequency, 0);
        Projectile.Looks.Show(subTypeId, IsDoubleDamage);
        if (config.Lifetime > 0)
            lifetime = this.DelayedCall(Break, config.Lifetime);
        Play(config.AppearSound);
    }

    /// <summary>
    /// Subscribed here and not in Init, so repeated Init calls add no further handlers.
    /// </summary>
    protected override void OnCreate() => Projectile.OnGetDamage += (_, _) => Break();

    void Break()
    {
        // The body's active flag marks an unbroken charge: Init sets it and the first Break clears
        // it, so a touch and a timeout together explode only once.
        if (!Projectile.Object.IsActive)
            return;
        Stop(lifetime);
        Projectile.Object.IsActive = false;
        Play(Projectile.Config.ExplosiveSound);
        OnDestroyObject();
        hapticsController.PlayAction(Projectile.Config.ExplodeHaptics);
    }

    void Play(string? clip)
    {
        if (!string.IsNullOrWhiteSpace(clip))
            audioManager.PlaySound(clip);
    }
}

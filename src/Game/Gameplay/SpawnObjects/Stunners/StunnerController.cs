using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.SpawnObjects.Stunners;

/// <summary>The stunner's burst: rings that grow, and a moment later one hit on every ball within reach.</summary>
sealed class StunnerController : BoostedSpawnObject
{
    [Given]
    public StunnerProjectile Projectile = null!;

    /// <summary>Real seconds from the start of the rings to the hit.</summary>
    public float DamageAfterSec = 0.25f;

    Tween hit;

    public override void Init(int subTypeId, AItemConfig? itemConfig)
    {
        var config = RemoteConfigsManager.StunnerConfigs.Configs.Row(subTypeId);
        Projectile.Init(DamageOf(config.DamageFormula, itemConfig), DamageFrequency.DamagePerHit, 0);
        Projectile.DamageRadius = config.ColliderRadius;
        Projectile.SetDoubleDamageView(IsDoubleDamage);
        Projectile.Rings.Play();
        if (config.Lifetime > 0)
            this.DelayedCall(Fade, config.Lifetime);
        hit = Tween.After(DamageAfterSec, () => Projectile.OnDamage(0)).OnRealTime();
    }

    public override void Dispose() => hit.Kill();

    void Fade()
    {
        Projectile.Rings.Stop();
        OnDestroyObject();
    }
}

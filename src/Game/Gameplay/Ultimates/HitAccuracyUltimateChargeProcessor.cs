using Tumbrix.Gameplay.Weapons.Bullets;

namespace Tumbrix.Gameplay.Ultimates;

/// <summary>Fills the meter with hits. Within one volley, each hit is worth more than the one before.</summary>
sealed class HitAccuracyUltimateChargeProcessor(UltimateController ultimate) : IUltimateProcessor
{
    /// <summary>Bullets fired within this time of a volley's first bullet belong to that volley.</summary>
    const float VolleySeconds = 0.1f;

    [Inject]
    readonly SignalHub signalHub = null!;

    readonly Subscriptions subscriptions = new();
    float volleyStart = float.NegativeInfinity;
    int hits;

    public void Enable()
    {
        subscriptions.Clear();
        subscriptions.Add(signalHub.Get<BulletSpawnSignal>(), OnBulletSpawn);
        subscriptions.Add(signalHub.Get<BulletHitSignal>(), OnBulletHit);
        hits = 0;
    }

    public void Disable(bool immediate) => subscriptions.Clear();

    void OnBulletSpawn(IBullet bullet)
    {
        if (bullet.SpawnTime - volleyStart <= VolleySeconds)
            return;
        hits = 0;
        volleyStart = bullet.SpawnTime;
    }

    void OnBulletHit(BulletHitInfo hit)
    {
        if (hit.Bullet.HitCount <= 1 && ultimate.Charge.IsRefilling)
            ultimate.Charge.CurrentAmount += MathF.Pow(ultimate.CurrentTierConfig.Charge.HitAccuracy.MultiplierPerHit, hits++);
    }
}

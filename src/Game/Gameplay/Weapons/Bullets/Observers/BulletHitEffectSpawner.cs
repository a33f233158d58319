namespace Tumbrix.Gameplay.Weapons.Bullets.Observers;

/// <summary>Shows an effect at each hit.</summary>
sealed class BulletHitEffectSpawner : BulletObserver
{
    public Template? HitFxPrefab;

    protected override void OnBulletHit() => Spawn(HitFxPrefab);
}

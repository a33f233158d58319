/*
 * Spawns a pooled effect at its own position when the bullet hits.
 */
namespace Tumbrix.Gameplay.Weapons.Bullets.Observers;

sealed class BulletHitEffectSpawner : BulletObserver
{
    public Template? HitFxPrefab;

    protected override void OnBulletHit() => Spawn(HitFxPrefab);
}

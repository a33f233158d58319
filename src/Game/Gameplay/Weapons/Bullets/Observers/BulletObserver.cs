namespace Tumbrix.Gameplay.Weapons.Bullets.Observers;

/// <summary>Something on a bullet, or below it, that answers the bullet's start, hits and end.</summary>
abstract class BulletObserver : Component
{
    protected BaseBullet Bullet { get; private set; } = null!;

    // For good, not at each shot: a bullet that sleeps raises nothing, and subscribing makes garbage.
    protected override void OnCreate()
    {
        Bullet = Object.Above<BaseBullet>()!;
        Bullet.OnSpawn += OnBulletSpawned;
        Bullet.OnHit += OnBulletHit;
        Bullet.OnDestroyed += OnBulletDestroy;
    }

    protected virtual void OnBulletSpawned() { }

    protected virtual void OnBulletHit() { }

    protected virtual void OnBulletDestroy(BulletDestroyReason reason) { }

    /// <summary>Shows a pooled effect here; the effect takes itself back.</summary>
    protected void Spawn(Template? effect)
    {
        if (effect is not null)
            BulletPools.Of(effect).Pop(Transform.Position);
    }
}

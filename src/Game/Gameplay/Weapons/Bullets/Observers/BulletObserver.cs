namespace Tumbrix.Gameplay.Weapons.Bullets.Observers;

/// <summary>A component on a bullet, or on a child of it, that reacts to the bullet's start, hits and end.</summary>
abstract class BulletObserver : Component
{
    protected BaseBullet Bullet { get; private set; } = null!;

    // The observer subscribes only once, because subscribing again for each shot would allocate memory.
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

    /// <summary>Shows a pooled effect at the observer's position. The effect returns to its pool by itself.</summary>
    protected void Spawn(Template? effect)
    {
        if (effect is not null)
            BulletPools.Of(effect).Pop(Transform.Position);
    }
}

namespace Tumbrix.Gameplay.Weapons.Bullets.Observers;

/// <summary>Shows an effect where the bullet ends.</summary>
sealed class BulletHitDestroyEffectSpawner : BulletObserver
{
    public Template? DestroyFxPrefab;

    /// <summary>An end without a reason always counts.</summary>
    public BulletDestroyReason ReasonMask = BulletDestroyReason.Lifetime;

    protected override void OnBulletDestroy(BulletDestroyReason reason)
    {
        if ((reason & ~ReasonMask) == 0)
            Spawn(DestroyFxPrefab);
    }
}

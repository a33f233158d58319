namespace Tumbrix.Gameplay.Weapons.Bullets.Observers;

/// <summary>Shows an effect where the bullet ends.</summary>
sealed class BulletHitDestroyEffectSpawner : BulletObserver
{
    public Template? DestroyFxPrefab;

    /// <summary>The reasons for which the effect is shown. Without a reason, the effect is always shown.</summary>
    public BulletDestroyReason ReasonMask = BulletDestroyReason.Lifetime;

    protected override void OnBulletDestroy(BulletDestroyReason reason)
    {
        if ((reason & ~ReasonMask) == 0)
            Spawn(DestroyFxPrefab);
    }
}

namespace Tumbrix.Gameplay.Weapons.Bullets.Observers;

/// <summary>Shows an effect where the bullet ends.</summary>
sealed class BulletHitDestroyEffectSpawner : BulletObserver
{
    public Template? DestroyFxPrefab;

    /// <summary>The reasons for which the effect is shown. It is also shown if the bullet ends without a reason.</summary>
    public BulletDestroyReason ReasonMask = BulletDestroyReason.Lifetime;

    protected override void OnBulletDestroy(BulletDestroyReason reason)
    {
        if ((reason & ~ReasonMask) == 0)
            Spawn(DestroyFxPrefab);
    }
}

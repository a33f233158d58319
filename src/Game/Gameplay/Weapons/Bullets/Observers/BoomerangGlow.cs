namespace Tumbrix.Gameplay.Weapons.Bullets.Observers;

/// <summary>A glow that fades in when the boomerang starts its way back to the cannon.</summary>
sealed class BoomerangGlow : BulletObserver
{
    public float ChangeAlphaDuration = 0.15f;

    [Given]
    public Image SpriteRenderer = null!;

    protected override void OnUpdate()
    {
        if (Bullet.State == BulletState.Return)
            SpriteRenderer.Alpha = Mathf.MoveTowards(SpriteRenderer.Alpha, 1, Time.Delta / ChangeAlphaDuration);
    }

    protected override void OnBulletSpawned() => SpriteRenderer.Alpha = 0;
}

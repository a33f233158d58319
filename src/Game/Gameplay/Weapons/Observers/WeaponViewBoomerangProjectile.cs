namespace Tumbrix.Gameplay.Weapons.Observers;

/// <summary>Animates the projectile on the sling at each shot.</summary>
sealed class WeaponViewBoomerangProjectile : WeaponViewObserver
{
    [Given]
    public Animator ProjectileAnimator = null!;
    public string ShotTriggerName = "Shot";

    protected override void OnWeaponShot() => ProjectileAnimator.Trigger(ShotTriggerName);
}

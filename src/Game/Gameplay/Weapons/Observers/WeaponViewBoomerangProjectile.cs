namespace Tumbrix.Gameplay.Weapons.Observers;

/// <summary>Lets what lies on the sling leave with each shot.</summary>
sealed class WeaponViewBoomerangProjectile : WeaponViewObserver
{
    [Given]
    public Animator ProjectileAnimator = null!;
    public string ShotTriggerName = "Shot";

    protected override void OnWeaponShot() => ProjectileAnimator.Trigger(ShotTriggerName);
}

/*
 * Scales a bullet by a curve over its age and switches itself off at the curve's end.
 */
namespace Tumbrix.Gameplay.Weapons.Bullets.Observers;

/// <summary>Lets the bullet grow as it leaves the muzzle.</summary>
sealed class BulletSpawnSizeTweener : BulletObserver
{
    public Curve ScaleCurvePerTime = Curve.Constant(1);

    protected override void OnUpdate()
    {
        IsEnabled = Bullet.Age < ScaleCurvePerTime.End;
        Transform.LocalScale = Bullet.TargetScale * (IsEnabled ? ScaleCurvePerTime.At(Bullet.Age) : 1);
    }

    protected override void OnBulletSpawned()
    {
        IsEnabled = true;
        // Sized at once, so that no frame shows the previous shot's scale.
        OnUpdate();
    }
}

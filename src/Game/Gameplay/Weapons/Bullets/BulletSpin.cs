namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>Spins a bullet's picture on game time, so that it slows and stops with the level.</summary>
public sealed class BulletSpin : Component
{
    public float DegreesPerSecond;

    protected override void OnUpdate() => Transform.LocalAngle = (Transform.LocalAngle + DegreesPerSecond * Time.Delta) % 360;
}

namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>Spins a picture in game time, so that it slows down and stops with the level.</summary>
public sealed class BulletSpin : Component
{
    public float DegreesPerSecond;

    protected override void OnUpdate() => Transform.LocalAngle = (Transform.LocalAngle + DegreesPerSecond * Time.Delta) % 360;
}

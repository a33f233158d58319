namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>A drift on top of a bullet's flight, in units a second along its own right and up.</summary>
public record struct BulletExtraMoveInfo(bool Enabled, Vector2 RelativeVelocity, float Duration, float TimeSinceStart);

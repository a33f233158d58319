namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>A drift that is added to a bullet's flight. The velocity's X points to the bullet's right, and Y forwards.</summary>
public record struct BulletExtraMoveInfo(bool Enabled, Vector2 RelativeVelocity, float Duration, float TimeSinceStart);

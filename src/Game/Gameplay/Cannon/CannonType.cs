namespace Tumbrix.Gameplay.Cannon;

/// <summary>Whose cannon it is: the player's, one that follows it, or the turret ability's.</summary>
public enum CannonType
{
    Main = 0,
    Satellite = 1,
    Turret = 2,
}

namespace Tumbrix.Gameplay.Cannon;

/// <summary>The role of a cannon: the main cannon, a satellite beside it, or the gun of a turret.</summary>
public enum CannonType
{
    Main = 0,
    Satellite = 1,
    Turret = 2,
}

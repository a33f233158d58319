namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>Whether a bullet flies out or back to the cannon.</summary>
public enum BulletState
{
    Default = 0,
    Return = 1,
}

namespace Tumbrix.Gameplay.Abilities;

/// <summary>An ability; the number is its item id and is saved.</summary>
public enum AbilityType
{
    None = 0,
    ShockWave = 1,
    Barrier = 2,
    Laser = 3,
    Turret = 4,
}

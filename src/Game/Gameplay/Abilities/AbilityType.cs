namespace Tumbrix.Gameplay.Abilities;

/// <summary>The abilities. Each number is the item id of the ability and is saved.</summary>
public enum AbilityType
{
    None = 0,
    ShockWave = 1,
    Barrier = 2,
    Laser = 3,
    Turret = 4,
}

namespace Tumbrix.Gameplay.Abilities;

/// <summary>What triggers an ability.</summary>
public enum AbilityActivateType
{
    LevelStart = 0,
    Passive = 1,
    Charge = 2,
    LevelComplete = 3,
}

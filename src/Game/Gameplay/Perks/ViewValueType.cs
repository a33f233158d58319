namespace Tumbrix.Gameplay.Perks;

/// <summary>How a perk's bonus is written.</summary>
public enum ViewValueType
{
    None = 0,
    Percent = 1,
    Multiplier = 2,
    Amount = 3,
    Duration = 4,
}

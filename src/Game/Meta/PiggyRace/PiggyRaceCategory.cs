namespace Tumbrix.Meta.PiggyRace;

/// <summary>The class of a piggy race, named as the backend names it.</summary>
public enum PiggyRaceCategory
{
    LOCAL = 0,
    COMPETITIVE = 1,
    PRO = 2,
}

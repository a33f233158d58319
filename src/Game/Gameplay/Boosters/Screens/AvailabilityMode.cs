namespace Tumbrix.Gameplay.Boosters.Screens;

/// <summary>What a tap on a booster costs.</summary>
public enum AvailabilityMode
{
    FreeByFloor = 0,

    /// <summary>A video, or a ticket in its place.</summary>
    RvOrRuradu = 1,

    /// <summary>A booster from the stock.</summary>
    Resource = 2,
    Purchasable = 3,
}

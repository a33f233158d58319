namespace Tumbrix.Core;

/// <summary>
/// The order of drawing, from back to front. What the player has to see is in front of mere decoration. "In a fight" in
/// docs/architecture.md says how much the things on each layer may stand out.
/// </summary>
public static class SortingLayers
{
    public const int Environment = -4;

    /// <summary>Things behind the fight, such as extra cannons, shadows and marks on the ground.</summary>
    public const int ExtraCannon = -3;

    /// <summary>Bullets, missiles and frost blades.</summary>
    public const int Bullet = -2;

    /// <summary>Drones, drops and gadgets.</summary>
    public const int Default = 0;

    /// <summary>Bursts, flashes and the texts that rise from them.</summary>
    public const int Effect = 1;
    public const int Cannon = 2;

    /// <summary>Balls, blocks and bosses, with their numbers and the effects on them.</summary>
    public const int Ball = 3;

    /// <summary>Things that may cover a ball, such as portals, haze and a hint's arrow.</summary>
    public const int Front = 4;

    /// <summary>Lava and other ground that covers whatever sinks into it.</summary>
    public const int Drop = 5;
    public const int Interface = 6;
}

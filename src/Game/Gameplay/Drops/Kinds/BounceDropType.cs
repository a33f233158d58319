namespace Tumbrix.Gameplay.Drops.Kinds;

/// <summary>The ultimate that a bouncing drop charges.</summary>
public enum BounceDropType
{
    BFG = 0,
    Laser = 1,
}

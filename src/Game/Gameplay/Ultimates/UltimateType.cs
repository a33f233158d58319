namespace Tumbrix.Gameplay.Ultimates;

/// <summary>The numbers are the item ids of the ultimates.</summary>
public enum UltimateType
{
    None = 0,
    Laser = 1000,
    Bfg = 1001,
}

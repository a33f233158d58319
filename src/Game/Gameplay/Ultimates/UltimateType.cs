namespace Tumbrix.Gameplay.Ultimates;

/// <summary>An ultimate; the number is its item id.</summary>
public enum UltimateType
{
    None = 0,
    Laser = 1000,
    Bfg = 1001,
}

namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>A plain outpost, or a mine that pays its owner. The numbers are saved.</summary>
public enum OutpostType
{
    Usual = 0,
    DiamondMine = 1,
    MetalMine = 2,
}

namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>The kind of a place on the map. The numbers are saved.</summary>
public enum NodeType
{
    None = 0,
    Castle = 1,
    Outpost = 2,
    Resource = 3,
    Battle = 4,
    GoldenChest = 5,
}

namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>Names one place on the map.</summary>
public readonly record struct NodeInfo(NodeType Type, int Id)
{
    internal static readonly NodeInfo None = new(NodeType.None, -1);
}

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

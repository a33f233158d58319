namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>Names one place on the map.</summary>
public readonly record struct NodeInfo(NodeType Type, int Id)
{
    internal static readonly NodeInfo None = new(NodeType.None, -1);
}

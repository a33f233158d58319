namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>An army on its way from a castle to a node.</summary>
public sealed class MarchData
{
    public int Id;
    public int SlotIndex;
    public bool IsOver;
    public double StartTimestamp;
    public double FinishTimestamp;
    public int SourcePlayerId;
    public NodeType DestinationNodeType;
    public int DestinationNodeId;

    /// <summary>
    /// Whether the march was planned before the player left. Such a march arrives as soon as it starts, and wins if the powers are equal.
    /// </summary>
    public bool IsScheduled;
    public bool IsSpedUp;

    internal NodeInfo Destination => new(DestinationNodeType, DestinationNodeId);

    internal MarchData MakeCopy() => (MarchData)MemberwiseClone();
}

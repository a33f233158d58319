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

    /// <summary>Planned before the player left: it resolves as it starts and wins a tie.</summary>
    public bool IsScheduled;
    public bool IsSpedUp;

    internal NodeInfo Destination => new(DestinationNodeType, DestinationNodeId);

    internal MarchData MakeCopy() => (MarchData)MemberwiseClone();
}

namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>Something that stands on the map.</summary>
public abstract class MapNodeData
{
    public int Id;
    public Cell Location;
    public Cell Size;
}

/// <summary>Where a player's marches start.</summary>
public sealed class CastleNodeData : MapNodeData
{
    public int OwnerId;
}

/// <summary>A node that brings its owner the territory around it.</summary>
public sealed class OutpostNodeData : MapNodeData
{
    public string? TextId;
    public int OwnerId;
    public OutpostType Type;
    public double LastCaptureTimestamp;
    public double LastSpecialClaimTimestamp;
    public int[] NeighbourOutposts = [];
}

/// <summary>A mission that a march completes.</summary>
public sealed class ResourceMissionNodeData : MapNodeData;

/// <summary>A mission that is played as a level.</summary>
public sealed class BattleMissionNodeData : MapNodeData;

/// <summary>A chest that belongs to the first player who reaches it. A field with the value -1 is not set yet.</summary>
public sealed class GoldenChestMissionNodeData : MapNodeData
{
    public int OwnerId = -1;
    public double FullSpawnTimestamp;
    public double BotVisibilityTimestamp = -1;
    public int MaxIncomingBotMarches = -1;
}

/// <summary>A plain outpost, or a mine that pays its owner. The numbers are saved.</summary>
public enum OutpostType
{
    Usual = 0,
    DiamondMine = 1,
    MetalMine = 2,
}

namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>Where a player's marches start.</summary>
public sealed class CastleNodeData
{
    public int Id;
    public int OwnerId;
    public Cell Location;
    public Cell Size;

    internal CastleNodeData MakeCopy() => (CastleNodeData)MemberwiseClone();
}

/// <summary>A piece of territory. Copies share the neighbours, which never change.</summary>
public sealed class OutpostNodeData
{
    public int Id;
    public string? TextId;
    public int OwnerId;
    public OutpostType Type;
    public Cell Location;
    public Cell Size;
    public double LastCaptureTimestamp;
    public double LastSpecialClaimTimestamp;
    public int[] NeighbourOutposts = [];

    internal OutpostNodeData MakeCopy() => (OutpostNodeData)MemberwiseClone();
}

/// <summary>A mission that a march collects.</summary>
public sealed class ResourceMissionNodeData
{
    public int Id;
    public Cell Location;
    public Cell Size;

    internal ResourceMissionNodeData MakeCopy() => (ResourceMissionNodeData)MemberwiseClone();
}

/// <summary>A mission that is played as a level.</summary>
public sealed class BattleMissionNodeData
{
    public int Id;
    public Cell Location;
    public Cell Size;

    internal BattleMissionNodeData MakeCopy() => (BattleMissionNodeData)MemberwiseClone();
}

/// <summary>A chest for whoever reaches it first. -1 stands for what isn't decided yet.</summary>
public sealed class GoldenChestMissionNodeData
{
    public int Id;
    public int OwnerId = -1;
    public Cell Location;
    public Cell Size;
    public double FullSpawnTimestamp;
    public double BotVisibilityTimestamp = -1;
    public int MaxIncomingBotMarches = -1;

    internal GoldenChestMissionNodeData MakeCopy() => (GoldenChestMissionNodeData)MemberwiseClone();
}

namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>The bookkeeping of the player's missions.</summary>
public sealed class MissionsData
{
    public double LastRefreshTime;
    public double LastPaidRefreshTime;
    public double LastResetRefreshTime;
    public int PaidRefreshCount;
    public bool FreeRefreshClaimed;
    public int CompletedCount;
    public int AvailableMissions;
    public int TotalRefreshCount;

    /// <summary>The resource missions that were marched to and aren't claimed yet.</summary>
    public MissionData[] Missions = [];

    public void Clear()
    {
        LastRefreshTime = LastPaidRefreshTime = LastResetRefreshTime = 0;
        PaidRefreshCount = CompletedCount = AvailableMissions = TotalRefreshCount = 0;
        FreeRefreshClaimed = false;
        Missions = [];
    }
}

/// <summary>A resource mission under way, with the counts that fix its reward.</summary>
public sealed class MissionData
{
    public NodeType NodeType;
    public int NodeId;
    public int CompletedMissionsCount;
    public int GenerationIndex;
}

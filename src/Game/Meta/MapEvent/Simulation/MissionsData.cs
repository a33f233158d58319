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

    /// <summary>The resource missions to which a march was sent and that aren't claimed yet.</summary>
    public MissionData[] Missions = [];

    /// <summary>A copy with the same counters, but other missions.</summary>
    internal MissionsData With(MissionData[] missions)
    {
        var copy = (MissionsData)MemberwiseClone();
        copy.Missions = missions;
        return copy;
    }

    /// <summary>The mission counts as completed as soon as its march leaves.</summary>
    internal void BeginResourceMission(int nodeId)
    {
        Missions =
        [
            .. Missions,
            new()
            {
                NodeType = NodeType.Resource,
                NodeId = nodeId,
                CompletedMissionsCount = CompletedCount,
                GenerationIndex = TotalRefreshCount,
            },
        ];
        CompletedCount++;
    }

    internal void EndResourceMission(int nodeId) => Missions = Array.FindAll(Missions, mission => mission.NodeId != nodeId);
}

/// <summary>A resource mission under way, with the counters at the time of its start. The generation decides the reward.</summary>
public sealed class MissionData
{
    public NodeType NodeType;
    public int NodeId;
    public int CompletedMissionsCount;
    public int GenerationIndex;
}

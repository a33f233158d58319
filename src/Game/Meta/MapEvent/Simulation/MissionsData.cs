namespace Tumbrix.Meta.MapEvent.Simulation;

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

    /// <summary>The resource missions that have begun and haven't ended yet.</summary>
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

/// <summary>A resource mission that has begun, with the counters from that moment.</summary>
public sealed class MissionData
{
    public NodeType NodeType;
    public int NodeId;
    public int CompletedMissionsCount;
    public int GenerationIndex;
}

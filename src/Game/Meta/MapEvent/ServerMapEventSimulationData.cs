using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent;

/// <summary>The player's castle and mission counters, for rejoining the event on another device.</summary>
sealed class ServerMapEventSimulationData : ServerData<ServerMapEventSimulationData, MapEventSimulationData>
{
    public double SimTimestamp { get; set; }
    public RememberedCastle Castle { get; set; } = new();

    /// <summary>The cloud's copy after a merge; null once the event has dealt with that copy.</summary>
    internal ServerMapEventSimulationData? Restored { get; set; }

    protected override void CopyFrom(MapEventSimulationData local)
    {
        var player = local.Players.Find(player => player.IsLocalPlayer) ?? new();
        SimTimestamp = local.SimTimestamp;
        Castle = new()
        {
            MarchSlotCount = player.MarchSlotCount,
            Level = player.Level,
            ArmyPower = player.ArmyPower,
            MissionsData = local.MissionsData.With([]),
        };
    }

    protected override void Merge(MapEventSimulationData local, ServerMapEventSimulationData cloud, bool isMergeAccounts) =>
        Restored = cloud;
}

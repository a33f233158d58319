using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent.Screens;

/// <summary>A map for the gallery, a few hours into an event.</summary>
sealed class SampleMap
{
    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly RunningMap runningMap = null!;

    [Inject]
    readonly MapPeople mapPeople = null!;

    public MapEventSimulationState State
    {
        get
        {
            if (runningMap.State.LocalPlayer is null)
                Populate(runningMap.State);
            return runningMap.State;
        }
    }

    public NodeInfo Outpost(OutpostType type) => new(NodeType.Outpost, State.Outposts.Values.Last(outpost => outpost.Type == type).Id);

    void Populate(MapEventSimulationState state)
    {
        runningMap
            .Generator.ClearAll()
            .SetTime(timeManager.DateTime)
            .FillNodesFromLayout()
            .FillWithRandomOutpostNeutralPlayers()
            .FillWithLocalPlayer(mapPeople.Profile)
            .FillWithRandomCastlePlayers()
            .FillWithMissingMissions(0, 1)
            .FinishAndUpdate();
        var owners = state.Players.Values.Where(player => !player.IsNeutral).Reverse().ToList();
        foreach (var (index, outpost) in state.Outposts.Values.Where(outpost => outpost.Type == OutpostType.Usual).Index())
            outpost.OwnerId = owners[index * index % owners.Count].Id;
        state.LocalPlayer!.MarchSlotCount = 3;
        state.TryAddMarch(NodeType.Outpost, nodeId: 1);
    }
}

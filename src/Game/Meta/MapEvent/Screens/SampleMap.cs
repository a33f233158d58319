/*
 * Provides map data for screens that are shown as samples. It works on the state of the shared
 * RunningMap, not on a copy, and fills it on first use if it has no local player. ShowWorld goes
 * further: it adjusts powers, owners and chests in that state, loads the map behind a screen and
 * has it unloaded when the screen is destroyed.
 */
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.MapEvent.World;

namespace Tumbrix.Meta.MapEvent.Screens;

/// <summary>A made-up map for the gallery. The outposts have owners, and an army is on its way.</summary>
sealed class SampleMap
{
    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly RunningMap runningMap = null!;

    [Inject]
    readonly MapPeople mapPeople = null!;

    [Inject]
    readonly MapEventScreenLoader mapEventScreenLoader = null!;

    [Inject]
    readonly MapCameraController mapCameraController = null!;

    public MapEventSimulationState State
    {
        get
        {
            // The local player serves as the sign that the map is filled. A state that has one is
            // returned as it is, so later reads don't populate it again.
            if (runningMap.State.LocalPlayer is null)
                Populate(runningMap.State);
            return runningMap.State;
        }
    }

    /// <summary>
    /// Takes the last outpost of the type, and throws if the map has none.
    /// </summary>
    public NodeInfo Outpost(OutpostType type) => new(NodeType.Outpost, State.Outposts.Values.Last(outpost => outpost.Type == type).Id);

    /// <summary>Shows the map behind a screen until the screen is destroyed.</summary>
    public void ShowWorld(Component screen)
    {
        // Makes the powers differ in a repeatable way: the player with id 3 gets 7260.
        foreach (var player in State.Players.Values)
            player.ArmyPower = 2420 * player.Id;
        // Gives the claimable outposts to the local player.
        foreach (var mine in State.Outposts.Values.Where(outpost => State.IsOutpostClaimable(outpost.Id)))
            mine.OwnerId = State.LocalPlayer!.Id;
        foreach (var chest in runningMap.Generator.FillWithGoldenChests(2))
            State.GoldenChestMissions[chest].FullSpawnTimestamp += 14_000;
        var world = mapEventScreenLoader.LoadMap();
        screen.Destroyed += mapEventScreenLoader.UnloadMap;
        // The world is loaded and given the state before its castle is looked up for the camera. A
        // duration of 0 means that no camera move is seen.
        world.Refresh(State, runningMap.OnlineStatusUpdater);
        mapCameraController.MoveToPosition(world.Castles[State.LocalPlayerCastle!.Id].PositionWorld, duration: 0);
    }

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
        // Neutral players are left out, so the ordinary outposts go to real contestants.
        var owners = state.Players.Values.Where(player => !player.IsNeutral).Reverse().ToList();
        // Squaring the index spreads the outposts unevenly but repeatably: with five owners, the
        // first six go to owners 0, 1, 4, 4, 1 and 0.
        foreach (var (index, outpost) in state.Outposts.Values.Where(outpost => outpost.Type == OutpostType.Usual).Index())
            outpost.OwnerId = owners[index * index % owners.Count].Id;
        state.LocalPlayer!.MarchSlotCount = 3;
        state.TryAddMarch(NodeType.Outpost, nodeId: 1);
    }
}

/*
 * Settles the marches that have started by the state's present time. Resolve passes each one that
 * arrives to Arrive, which ends it and hands it to Fight or ReachChest. Both only collect what has
 * to go, and Resolve deletes it after its loop, so that the marches aren't changed while they are
 * enumerated. A march to an outpost that ends here is retired by a later pass.
 */
namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>Handles the marches that arrive in one step: fights for outposts and races for chests.</summary>
sealed class MarchArrivals(SimulationRun run, bool isServerUsed, RandomStream dice)
{
    readonly MapEventSimulationState state = run.State;
    readonly HashSet<MarchData> marchesToRemove = [];
    readonly List<int> chestsToDelete = [];

    public void Resolve()
    {
        foreach (var march in state.Marches.Values.Where(state.IsMarchStarted))
        {
            if (march.IsOver)
                Retire(march);
            else if (march.IsScheduled || march.IsSpedUp || state.CalcMarchTimeLeft(march) == TimeSpan.Zero)
                Arrive(march);
        }

        state.RemoveMarches(marchesToRemove.Contains);
        foreach (var id in chestsToDelete)
            state.TryDeleteNodeAndIncomingMarches(NodeType.GoldenChest, id, autoUpdate: false);
    }

    /// <summary>Removes a march only if it went to an outpost. Other marches stay, so that the player can claim what they bring.</summary>
    void Retire(MarchData march)
    {
        if (march.DestinationNodeType == NodeType.Outpost && run.Mode != SimulationMode.OfflinePrediction)
            marchesToRemove.Add(march);
    }

    void Arrive(MarchData march)
    {
        run.UpdateRequested = true;
        march.IsOver = true;
        if (march.DestinationNodeType == NodeType.Outpost)
            Fight(march, state.Outposts[march.DestinationNodeId]);
        else if (march.DestinationNodeType == NodeType.GoldenChest)
            ReachChest(march, state.GoldenChestMissions[march.DestinationNodeId]);
    }

    void Fight(MarchData march, OutpostNodeData outpost)
    {
        var outlook = state.GetMarchPrediction(march);
        // The draw comes before the server check, so the random stream advances the same way with
        // or without a server.
        var hasWon = outlook == MarchOutcomePrediction.Uncertain ? dice.Unit() < 0.5f : outlook == MarchOutcomePrediction.Win;
        // With a server, only a certain defeat is settled here. Otherwise the owner stays and no
        // event is added, although the march is already over.
        if (isServerUsed && outlook != MarchOutcomePrediction.Lose)
            return;
        // Must come before the change of owner below, because the event names the defender.
        run.Events.OutpostMarchOverEvents.Add(new(state.Time, march.SourcePlayerId, outpost.Id, outpost.OwnerId, hasWon));
        if (!hasWon)
            return;
        outpost.OwnerId = march.SourcePlayerId;
        outpost.LastCaptureTimestamp = state.GetMarchFinishTime(march).ToUnixTimestamp();
    }

    void ReachChest(MarchData march, GoldenChestMissionNodeData chest)
    {
        // A second march that arrives in the same pass stops here, so the first one keeps the
        // chest.
        if (chest.OwnerId >= 0)
            return;
        chest.OwnerId = march.SourcePlayerId;
        var racers = state
            .Marches.Values.Where(other => other.Destination == march.Destination)
            .ToLookup(other => state.Players[other.SourcePlayerId].IsLocalPlayer);
        // The local player's march ends at once, even if it was still on its way, and keeps the
        // chest on the map. Without such a march the chest goes too.
        marchesToRemove.UnionWith(racers[false]);
        if (racers[true].FirstOrDefault() is { } mine)
            mine.IsOver = true;
        else
            chestsToDelete.Add(chest.Id);
    }
}

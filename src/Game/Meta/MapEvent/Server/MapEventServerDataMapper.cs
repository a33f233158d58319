using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent.Server;

/// <summary>Folds a server's reply into the simulation: its players, who holds the outposts, and the marches on them.</summary>
sealed class MapEventServerDataMapper
{
    [Inject]
    readonly NakamaServer nakamaServer = null!;

    [Inject]
    readonly MapPeople mapPeople = null!;

    /// <summary>True when anything has changed. What happened to the player's outposts and marches is added to the events.</summary>
    public bool ServerDataToSimulationUpdate(
        MapEventReply serverData,
        MapEventSimulationState simulation,
        MapEventSimulationStateEvents simulationEvents,
        bool autoUpdate
    )
    {
        var hasChanged = new ReplyFolding(serverData, simulation, simulationEvents, mapPeople.Cast, nakamaServer.UserId).Run();
        simulation.Update(validate: false, raiseEvents: hasChanged && autoUpdate);
        return hasChanged;
    }
}

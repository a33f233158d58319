namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>One run of the simulation: its map, its mode and its results.</summary>
sealed record SimulationRun(MapEventSimulationState State, MapEventSimulationStateEvents Events, SimulationMode Mode)
{
    /// <summary>Whether something has changed that has to be drawn and saved.</summary>
    public bool UpdateRequested { get; set; }

    public bool IsOnline => Mode == SimulationMode.Online;
}

public enum SimulationMode
{
    /// <summary>The simulated time counts as time that the player spends in the game.</summary>
    Online = 0,

    /// <summary>The simulated time counts as an absence of the player.</summary>
    Offline = 1,

    /// <summary>The forecast of an absence. Bots start no marches except the planned ones.</summary>
    OfflinePrediction = 2,
}

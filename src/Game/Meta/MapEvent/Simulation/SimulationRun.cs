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
    /// <summary>The player was in the game during this time.</summary>
    Online = 0,

    /// <summary>The player was away during this time.</summary>
    Offline = 1,

    /// <summary>The forecast of an absence, in which bots start only the marches that are planned for it.</summary>
    OfflinePrediction = 2,
}

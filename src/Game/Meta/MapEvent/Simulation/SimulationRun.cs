namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>One stretch of simulated time: on which map, in which mode, and what came of it.</summary>
sealed record SimulationRun(MapEventSimulationState State, MapEventSimulationStateEvents Events, SimulationMode Mode)
{
    /// <summary>Something has changed that is worth drawing and saving.</summary>
    public bool UpdateRequested { get; set; }

    public bool IsOnline => Mode == SimulationMode.Online;
}

public enum SimulationMode
{
    /// <summary>The player has been in the game.</summary>
    Online = 0,

    /// <summary>Catching up after an absence.</summary>
    Offline = 1,

    /// <summary>The forecast of an absence, in which no bot starts a march.</summary>
    OfflinePrediction = 2,
}

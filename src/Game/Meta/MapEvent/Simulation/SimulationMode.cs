namespace Tumbrix.Meta.MapEvent.Simulation;

public enum SimulationMode
{
    /// <summary>The player has been in the game.</summary>
    Online = 0,

    /// <summary>Catching up after an absence.</summary>
    Offline = 1,

    /// <summary>The forecast of an absence, in which no bot starts a march.</summary>
    OfflinePrediction = 2,
}

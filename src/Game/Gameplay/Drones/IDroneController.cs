namespace Tumbrix.Gameplay.Drones;

/// <summary>How the <see cref="DroneManager"/> controls a drone.</summary>
interface IDroneController : IInitializable, IDisposable
{
    /// <summary>Starts the drone's attacks.</summary>
    void Activate();

    /// <summary>Stops the drone's attacks. The drone then rests near the cannon.</summary>
    void Deactivate();
    void Show();
    void Hide();

    /// <summary>Called between levels, when most drones come closer to their target.</summary>
    void SetMenuState();

    /// <summary>Called for a level, in which most drones keep a greater distance from their target.</summary>
    void SetInGameState();
}

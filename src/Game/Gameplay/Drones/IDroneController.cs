namespace Tumbrix.Gameplay.Drones;

/// <summary>What the <see cref="DroneManager"/> asks of the object of a drone.</summary>
interface IDroneController : IInitializable, IDisposable
{
    /// <summary>Starts the drone's attacks.</summary>
    void Activate();

    /// <summary>Breaks off an attack. The drone then rests beside the cannon.</summary>
    void Deactivate();
    void Show();
    void Hide();

    /// <summary>Lets the drone come close to its target.</summary>
    void SetMenuState();

    /// <summary>Keeps the drone out of the line of fire.</summary>
    void SetInGameState();
}

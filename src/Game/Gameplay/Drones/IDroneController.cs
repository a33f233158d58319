namespace Tumbrix.Gameplay.Drones;

/// <summary>What the <see cref="DroneManager"/> asks of the object of a drone.</summary>
interface IDroneController : IInitializable, IDisposable
{
    /// <summary>It begins to attack.</summary>
    void Activate();

    /// <summary>It breaks off whatever it is doing, and rests beside the cannon.</summary>
    void Deactivate();
    void Show();
    void Hide();

    /// <summary>It keeps close to its target.</summary>
    void SetMenuState();

    /// <summary>It keeps out of the line of fire.</summary>
    void SetInGameState();
}

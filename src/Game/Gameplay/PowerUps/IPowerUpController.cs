namespace Tumbrix.Gameplay.PowerUps;

/// <summary>Runs one kind of timed power-up.</summary>
interface IPowerUpController
{
    PowerUpType Type { get; }

    /// <summary>Starts the power-up; <paramref name="onTimeout"/> runs only when it ends by itself.</summary>
    void StartPowerUp(Action onTimeout);

    void StopPowerUp();
}

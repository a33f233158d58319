namespace Tumbrix.Gameplay.PowerUps;

/// <summary>Runs one kind of timed power-up.</summary>
interface IPowerUpController
{
    PowerUpType Type { get; }

    /// <summary>Runs <paramref name="onTimeout"/> when the time is up, but not when the power-up is stopped.</summary>
    void StartPowerUp(Action onTimeout);

    void StopPowerUp();
}

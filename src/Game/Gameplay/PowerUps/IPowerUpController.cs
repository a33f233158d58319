namespace Tumbrix.Gameplay.PowerUps;

/// <summary>Runs one kind of timed power-up.</summary>
interface IPowerUpController
{
    PowerUpType Type { get; }

    /// <param name="onTimeout">Called when the time is up, but not after <see cref="StopPowerUp"/>.</param>
    void StartPowerUp(Action onTimeout);

    void StopPowerUp();
}

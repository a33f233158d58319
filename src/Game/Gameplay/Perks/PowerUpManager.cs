namespace Tumbrix.Gameplay.Perks;

/// <summary>Starts and ends the timed power-ups.</summary>
[NotYet("There are no power-ups.")]
public sealed class PowerUpManager
{
    public void StartPowerUp(PowerUpType type) { }

    public bool IsPowerUpActive(PowerUpType type) => false;
}

namespace Tumbrix.Gameplay.Cannon.Health;

/// <summary>The main cannon's health, carried from level to level.</summary>
public sealed class CannonHealthData : ISavedRecord
{
    public float HealthPercentage = 100;
}

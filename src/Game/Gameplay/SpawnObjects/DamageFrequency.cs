namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>How often a projectile hurts what it touches.</summary>
public enum DamageFrequency
{
    DamagePerHit = 0,
    StayDamagePerSecond = 1,
    StayDamagePerTick = 2,
}

namespace Tumbrix.Gameplay.Cannon.Wreckage;

/// <summary>The effect around a wreck that can still be revived.</summary>
public enum CannonCriticalType
{
    ExpandingRings = 0,
    RadiationPulse = 1,
}

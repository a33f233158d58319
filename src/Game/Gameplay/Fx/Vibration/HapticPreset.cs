namespace Tumbrix.Gameplay.Fx.Vibration;

/// <summary>A ready-made haptic pattern. Configurations hold the numbers.</summary>
public enum HapticPreset
{
    None = -1,
    Selection = 0,
    Success = 1,
    Warning = 2,
    Failure = 3,
    LightImpact = 4,
    MediumImpact = 5,
    HeavyImpact = 6,
    RigidImpact = 7,
    SoftImpact = 8,
}

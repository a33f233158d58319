namespace Tumbrix.Gameplay.Fx.Vibration;

/// <summary>The shape of a haptic pulse.</summary>
public enum HapticType
{
    None = 0,
    Emphasis = 1,
    Constant = 2,
    Curve = 3,
}

namespace Tumbrix.Gameplay.Fx;

/// <summary>A vibration whose strength changes over time.</summary>
[NotYet("Nothing vibrates.")]
public sealed class HapticsCurve;

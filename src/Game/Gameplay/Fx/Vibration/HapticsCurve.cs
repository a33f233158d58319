namespace Tumbrix.Gameplay.Fx.Vibration;

/// <summary>A vibration whose strength changes over time. On both curves, 0 is the start of the vibration and 1 is its end.</summary>
public sealed class HapticsCurve : IHaptic
{
    /// <summary>What is played in each frame: an emphasis or a constant vibration.</summary>
    public HapticType HapticType;
    public Curve HapticAmplitudeCurve = Curve.Linear((0, 0), (1, 1));
    public Curve HapticFrequencyCurve = Curve.Linear((0, 0), (1, 1));
    public float Duration;
    public HapticPreset FallbackPreset = HapticPreset.None;
}

/// <summary>The curves that don't come from the <see cref="HapticsConfig"/>.</summary>
sealed class StandardHapticCurves
{
    public HapticsCurve Selection = new();
    public HapticsCurve Failure = new();
    public HapticsCurve LightImpact = new();
    public HapticsCurve HeavyImpact = new();
}

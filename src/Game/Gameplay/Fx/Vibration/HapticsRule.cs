/*
 * Converts one configured HapticsRuleData into the form that HapticsController plays. Of picks the
 * haptic by the data's type and carries the fallback preset over unchanged.
 */
namespace Tumbrix.Gameplay.Fx.Vibration;

/// <summary>The vibration for an action, and the ready-made pattern that is played when this vibration isn't available.</summary>
sealed record HapticsRule(IHaptic? Haptic, HapticPreset FallbackPreset)
{
    public static HapticsRule Of(HapticsRuleData data) => new(HapticOf(data), data.FallbackPreset);

    /// <summary>
    /// The type and its data must both be present. A rule of type Curve that has only ConstantData
    /// gives null, as does type None.
    /// </summary>
    static IHaptic? HapticOf(HapticsRuleData data) =>
        data switch
        {
            { HapticType: HapticType.Emphasis, EmphasisData: { } tick } => new HapticEmphasisParams(tick.Amplitude, tick.Frequency),
            { HapticType: HapticType.Constant, ConstantData: { } hum } => new HapticConstantParams(
                hum.Amplitude,
                hum.Frequency,
                hum.Duration
            ),
            { HapticType: HapticType.Curve, CurveData: { } curve } => CurveOf(curve),
            _ => null,
        };

    static HapticsCurve CurveOf(HapticCurveData data)
    {
        var curve = new HapticsCurve { HapticType = data.HapticType, Duration = data.Duration };
        // A curve missing from the configuration keeps the default line from 0 to 1, which gives
        // 0.5 halfway through.
        curve.HapticAmplitudeCurve = data.AmplitudeCurve ?? curve.HapticAmplitudeCurve;
        curve.HapticFrequencyCurve = data.FrequencyCurve ?? curve.HapticFrequencyCurve;
        return curve;
    }
}

/*
 * Holds the vibration settings that HapticsController reads from the remote configuration. The
 * controller turns the rules into HapticsRule objects on first use and keeps the result, so later
 * changes to the dictionary have no effect on it.
 */
namespace Tumbrix.Gameplay.Fx.Vibration;

/// <summary>Which vibration goes with which action.</summary>
public sealed class HapticsConfig : RemoteConfigs
{
    /// <summary>
    /// Switching this off doesn't silence the actions: Init then leaves extended haptics off, and
    /// PlayAction plays the rule's FallbackPreset instead.
    /// </summary>
    [ShortKey("A")]
    public bool IsEnabled;

    [ShortKey("B"), Replace]
    public SerializableDictionary<HapticsActions, HapticsRuleData> HapticsRules = [];
}

/// <summary>One vibration. <see cref="HapticType"/> says which of the three <c>Data</c> members applies.</summary>
public sealed class HapticsRuleData
{
    [ShortKey("A")]
    public HapticType HapticType;

    [ShortKey("B")]
    public HapticConstantData? ConstantData;

    [ShortKey("C")]
    public HapticEmphasisData? EmphasisData;

    [ShortKey("D")]
    public HapticCurveData? CurveData;

    [ShortKey("E")]
    public HapticPreset FallbackPreset = HapticPreset.None;
}

/// <summary>A steady vibration.</summary>
public sealed class HapticConstantData
{
    [ShortKey("A")]
    public float Amplitude;

    [ShortKey("B")]
    public float Frequency;

    [ShortKey("C")]
    public float Duration;
}

/// <summary>A short tap.</summary>
public sealed class HapticEmphasisData
{
    [ShortKey("A")]
    public float Amplitude;

    [ShortKey("B")]
    public float Frequency;
}

/// <summary>A vibration that follows two curves.</summary>
public sealed class HapticCurveData
{
    /// <summary>
    /// Chooses the pulse that is repeated in each frame along the curves, so it must be Emphasis or
    /// Constant; other values play nothing.
    /// </summary>
    [ShortKey("A")]
    public HapticType HapticType;

    [ShortKey("B")]
    public Curve? AmplitudeCurve;

    [ShortKey("C")]
    public Curve? FrequencyCurve;

    /// <summary>
    /// Stretches both curves: with a duration of 2, an elapsed time of 0.5 reads them at 0.25. Zero
    /// plays nothing.
    /// </summary>
    [ShortKey("D")]
    public float Duration;
}

public enum HapticType
{
    None = 0,
    Emphasis = 1,
    Constant = 2,
    Curve = 3,
}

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

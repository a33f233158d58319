namespace Tumbrix.Engine.Animation;

/// <summary>
/// A point of a <see cref="Curve"/> with the slopes on both sides; an infinite slope makes a step.
/// The weights are the lengths of the Bézier handles, as shares of the time between two keys.
/// </summary>
public readonly record struct Keyframe(
    float Time,
    float Value,
    float InTangent = 0,
    float OutTangent = 0,
    float InWeight = 0,
    float OutWeight = 0,
    WeightedMode WeightedMode = WeightedMode.None
);

/// <summary>Which weights of a key are used. A weight that isn't used counts as 1/3.</summary>
[Flags]
public enum WeightedMode
{
    None = 0,
    In = 1,
    Out = 2,
    Both = In | Out,
}

/// <summary>How a curve continues before its first key and after its last. Configurations may store these numbers.</summary>
public enum WrapMode
{
    Loop = 2,
    PingPong = 4,
    Clamp = 8,
}

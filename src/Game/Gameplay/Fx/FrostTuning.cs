namespace Tumbrix.Gameplay.Fx;

/// <summary>The phases of the frost on the screen. Times are seconds of game time.</summary>
sealed class FrostTuning
{
    public FrostLook Rest;
    public FrostLook Start;

    /// <summary>The frost pulses between <see cref="Start"/> and <see cref="Max"/>.</summary>
    public FrostLook Max;
    public float DelayToStart;
    public float TimeToStart;

    /// <summary>The time of half a pulse.</summary>
    public float MaxEffectDuration;

    /// <summary>The time from the first frost until the thaw begins.</summary>
    public float Delay;
    public float TimeToDefault;
}

/// <summary>The frost at one moment.</summary>
readonly record struct FrostLook(
    float FrostAmount,
    float EdgeSharpness,
    float MinFrost,
    float MaxFrost,
    float Seethroughness,
    float Distortion
)
{
    /// <summary>How far the ice has grown in from the rim, from 0 to 1.</summary>
    public float Blend() => Math.Clamp(float.Lerp(MinFrost, MaxFrost, Math.Clamp(FrostAmount, 0, 1)), 0, 1);

    public FrostLook Towards(FrostLook to, float t) =>
        new(
            float.Lerp(FrostAmount, to.FrostAmount, t),
            float.Lerp(EdgeSharpness, to.EdgeSharpness, t),
            float.Lerp(MinFrost, to.MinFrost, t),
            float.Lerp(MaxFrost, to.MaxFrost, t),
            float.Lerp(Seethroughness, to.Seethroughness, t),
            float.Lerp(Distortion, to.Distortion, t)
        );
}

namespace Tumbrix.Gameplay.Fx.Vibration;

/// <summary>A vibration that <see cref="HapticsController"/> can play. Amplitudes and frequencies go from 0 to 1.</summary>
public interface IHaptic;

/// <summary>A single short tick.</summary>
sealed record HapticEmphasisParams(float Amplitude, float Frequency) : IHaptic;

/// <summary>A steady vibration.</summary>
public sealed record HapticConstantParams(float Amplitude, float Frequency, float Duration) : IHaptic;

/// <summary>A vibration that the device knows by name.</summary>
sealed record HapticClip(string Name) : IHaptic;

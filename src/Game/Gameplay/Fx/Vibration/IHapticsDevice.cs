namespace Tumbrix.Gameplay.Fx.Vibration;

/// <summary>Something that can vibrate.</summary>
public interface IHapticsDevice
{
    /// <summary>Whether the device can vary the amplitude and the frequency of its vibration.</summary>
    bool PlaysShapes { get; }

    /// <summary>Prepares the patterns, so that the first one doesn't stall a level.</summary>
    void WarmUp();

    void PlayPreset(HapticPreset preset);

    void PlayEmphasis(float amplitude, float frequency, HapticPreset fallback);

    void PlayConstant(float amplitude, float frequency, float seconds, HapticPreset fallback);

    void PlayClip(string name);

    void Stop();
}

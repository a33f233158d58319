namespace Tumbrix.Gameplay.Fx.Vibration;

/// <summary>Plays the haptics of a list, one at each call.</summary>
public sealed class HapticsSequence : Component
{
    public HapticsSequenceType SequenceType;
    public IHaptic[] DefaultHaptics = [];
    public IHaptic[] AlternativeHaptics = [];

    [Inject]
    readonly HapticsController hapticsController = null!;

    bool usesDefaultHaptics;
    int currentIndex;

    /// <summary>The list in use. At first, this is the alternative list.</summary>
    internal IReadOnlyList<IHaptic> Haptics => usesDefaultHaptics ? DefaultHaptics : AlternativeHaptics;

    public void UseDefaultHaptics() => usesDefaultHaptics = true;

    public void UseAlternativeHaptics() => usesDefaultHaptics = false;

    public void StopHaptic() => hapticsController.Stop();

    public void PlayNextHaptic()
    {
        if (Haptics.Count == 0)
            return;
        currentIndex %= Haptics.Count;
        hapticsController.Play(Haptics[currentIndex]);
        var drawn = SequenceType == HapticsSequenceType.InOrder ? currentIndex : Rng.Look.Range(0, Haptics.Count);
        currentIndex = drawn == currentIndex && SequenceType != HapticsSequenceType.Randomly ? (drawn + 1) % Haptics.Count : drawn;
    }
}

/// <summary>How a <see cref="HapticsSequence"/> picks its next haptic.</summary>
public enum HapticsSequenceType
{
    InOrder = 0,
    Randomly = 1,
    RandomlyWithoutRepeatingTheSameHapticTwice = 2,
}

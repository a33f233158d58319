namespace Tumbrix.Gameplay.Fx.Vibration;

/// <summary>How a rule with several pulses picks the next.</summary>
public enum HapticsSequenceType
{
    InOrder = 0,
    Randomly = 1,
    RandomlyWithoutRepeatingTheSameHapticTwice = 2,
}

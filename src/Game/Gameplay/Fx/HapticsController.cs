/*
 * Gives callers one place to ask for vibrations, with a setting that starts as on and a single
 * FailureCurve that lasts as long as the controller.
 */
namespace Tumbrix.Gameplay.Fx;

/// <summary>Answers events with vibrations.</summary>
[NotYet("Nothing vibrates.")]
public sealed class HapticsController
{
    /// <summary>The player's setting.</summary>
    public bool HapticsEnabled { get; set; } = true;

    public HapticsCurve FailureCurve { get; } = new();

    public void PlayButtonPress() { }

    public void PlayCurve(HapticsCurve curve) { }

    public bool IsExtendedHapticsEnabled => false;

    public void PlayAction(HapticsActions action) { }

    public void PlayDeny() { }
}

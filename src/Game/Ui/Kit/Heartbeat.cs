/*
 * Derives the scale from the real-time clock alone, so separate hearts beat in step.
 */
namespace Tumbrix.Ui.Kit;

/// <summary>Makes its object beat like a heart.</summary>
sealed class Heartbeat : Component
{
    const float Seconds = 0.95f;

    /// <summary>
    /// Both ends are 1, so repeats don't jump.
    /// </summary>
    static readonly Curve beat = Curve.Smooth((0, 1), (0.12f, 1.14f), (0.26f, 1), (0.38f, 1.08f), (0.6f, 1), (Seconds, 1));

    protected override void OnUpdate() => Transform.LocalScale = new(beat.At((float)(Time.RealNow % Seconds)));
}

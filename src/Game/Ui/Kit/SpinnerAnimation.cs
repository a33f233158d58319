/*
 * Computes the angle and scale from the pose saved in OnEnable and the real time since then.
 * OnDisable restores that pose, so repeated showing adds no drift.
 */
namespace Tumbrix.Ui.Kit;

/// <summary>Turns and pulses an object to show that the game is busy.</summary>
sealed class SpinnerAnimation : Component
{
    const float RotationDuration = 1;
    const float PulseDuration = 0.4f;
    const float PulseScale = 1.3f;

    float initialAngle;
    Vector3 initialScale;
    float seconds;

    protected override void OnEnable()
    {
        initialAngle = Transform.LocalAngle;
        initialScale = Transform.LocalScale;
        seconds = 0;
    }

    protected override void OnDisable()
    {
        Transform.LocalAngle = initialAngle;
        Transform.LocalScale = initialScale;
    }

    protected override void OnUpdate()
    {
        seconds += Time.RealDelta;
        Transform.LocalAngle = initialAngle - 360 * Ease.InOutSine.At(seconds / RotationDuration % 1);

        // A cycle lasts 1.8 seconds: 1 at rest, then 0.4 to swell and 0.4 to shrink. At 1.4
        // seconds the scale is 1.3.
        float intoPulse = Math.Max(0, seconds % (RotationDuration + 2 * PulseDuration) - RotationDuration);
        Transform.LocalScale = initialScale * float.Lerp(1, PulseScale, Ease.OutBack.At(Mathf.PingPong(intoPulse / PulseDuration, 1)));
    }
}

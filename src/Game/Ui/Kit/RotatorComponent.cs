namespace Tumbrix.Ui.Kit;

/// <summary>Turns its object for ever, on real time.</summary>
public sealed class RotatorComponent : Component
{
    /// <summary>Degrees a second; negative is clockwise.</summary>
    public float AngularSpeed;

    /// <summary>Each showing starts at another angle, so that neighbours don't turn in step.</summary>
    public bool RandomStartRotation;

    /// <summary>The direction is drawn once.</summary>
    public bool RandomClockwise;

    protected override void OnCreate()
    {
        if (RandomClockwise && Rng.Look.Range(0, 2) == 0)
            AngularSpeed = -AngularSpeed;
    }

    protected override void OnEnable()
    {
        if (RandomStartRotation)
            Transform.LocalAngle = Rng.Look.Range(0, 360);
    }

    protected override void OnUpdate() => Transform.LocalAngle = (Transform.LocalAngle + AngularSpeed * Time.RealDelta) % 360;
}

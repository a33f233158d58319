namespace Tumbrix.Ui.Kit;

/// <summary>Rotates its object continuously, even while game time stands still.</summary>
public sealed class RotatorComponent : Component
{
    /// <summary>Degrees a second; negative is clockwise.</summary>
    public float AngularSpeed;

    /// <summary>
    /// Whether the rotation starts at a random angle each time the object is shown, so that neighbours don't turn in step.
    /// </summary>
    public bool RandomStartRotation;

    /// <summary>Whether the direction is random. It is chosen once, when the component is created.</summary>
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

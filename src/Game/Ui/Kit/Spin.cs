namespace Tumbrix.Ui.Kit;

/// <summary>Turns its object for ever, on real time.</summary>
sealed class Spin : Component
{
    public float DegreesPerSecond;

    protected override void OnUpdate() => Transform.LocalAngle = (Transform.LocalAngle + DegreesPerSecond * Time.RealDelta) % 360;
}

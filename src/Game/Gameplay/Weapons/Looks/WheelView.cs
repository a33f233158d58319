namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>One wheel that turns as the cannon moves.</summary>
public sealed class WheelView : Component
{
    /// <summary><see cref="WheelRadius"/> times this factor is the wheel's real radius.</summary>
    internal const float RollingRadius = MathF.PI / 2;

    public bool Invert;
    public float WheelRadius = 0.45f;

    [Given]
    public Transform TransformToRotate = null!;

    internal void UpdateRotation(float distanceTraveled)
    {
        float radius = WheelRadius * RollingRadius * Transform.Scale.X;
        if (radius == 0)
            return;
        float turn = distanceTraveled / radius * Mathf.Rad2Deg;
        TransformToRotate.LocalAngle = (TransformToRotate.LocalAngle + (Invert ? -turn : turn)) % 360;
    }
}

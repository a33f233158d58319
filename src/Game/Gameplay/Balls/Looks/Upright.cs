namespace Tumbrix.Gameplay.Balls.Looks;

/// <summary>Turns a ball's spin into a gentle sway, so that its number can be read and its highlight stays on top.</summary>
sealed class Upright : Component
{
    const float SwayDegrees = 10;

    protected override void OnLateUpdate() => Transform.Angle = SwayDegrees * MathF.Sin(2 * Transform.Parent!.Angle * Mathf.Deg2Rad);
}

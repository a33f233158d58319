namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>The wheels under a cannon.</summary>
[NotYet("There are no tracks.")]
public sealed class BaseWheelView : Component
{
    public void RotateWheels(float distanceTraveled)
    {
        foreach (var wheel in Transform.Children)
            wheel.LocalAngle += distanceTraveled / 0.27f * Mathf.Rad2Deg;
    }
}

namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>The wheels and the track that a cannon stands on. Either can be missing.</summary>
public sealed class BaseWheelView : CannonLook
{
    public List<WheelView> Wheels = [];
    public TrackView? Track;

    /// <param name="distanceTraveled">Positive to the left.</param>
    public void RotateWheels(float distanceTraveled)
    {
        Track?.UpdateRotation(distanceTraveled);
        foreach (var wheel in Wheels)
            wheel.UpdateRotation(distanceTraveled);
    }

    /// <summary>Replaces the wheels and removes the track.</summary>
    internal void SetWheels(IEnumerable<WheelView> wheelViews)
    {
        Wheels = [.. wheelViews];
        Track = null;
    }
}

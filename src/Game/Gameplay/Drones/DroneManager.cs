namespace Tumbrix.Gameplay.Drones;

/// <summary>Runs the equipped drone.</summary>
[NotYet("No drone flies, so it is not bound.")]
public sealed class DroneManager
{
    public IReadOnlyList<ADroneConfig> EnabledDronesConfigs => [];
}

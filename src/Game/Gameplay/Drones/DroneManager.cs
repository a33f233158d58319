namespace Tumbrix.Gameplay.Drones;

/// <summary>Runs the equipped drone.</summary>
[NotYet("No drone flies.")]
public sealed class DroneManager
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    public IReadOnlyList<ADroneConfig> AllDronesConfigs =>
        field ??= [
            remoteConfigsManager.MinerDroneConfig,
            remoteConfigsManager.TwinsDroneConfig,
            remoteConfigsManager.MergerDroneConfig,
            remoteConfigsManager.StunnerDroneConfig,
            remoteConfigsManager.CatcherDroneConfig,
        ];

    public IReadOnlyList<ADroneConfig> EnabledDronesConfigs => field ??= [.. AllDronesConfigs.Where(config => config.IsEnabled)];
}

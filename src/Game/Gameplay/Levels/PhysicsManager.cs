namespace Tumbrix.Gameplay.Levels;

/// <summary>The two physics settings that can be turned down for a slow machine.</summary>
public sealed class PhysicsManager : IInitializable
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    public void Init() => SetDropsLayersIgnore(remoteConfigsManager.PerformanceMonitorConfig.IgnoreDropsCollisions);

    public void SetDropsLayersIgnore(bool ignore) => Physics.Pair(Layers.Drop, Layers.Drop, touch: !ignore);

    public void SetFixedDeltaTime(float fixedDeltaTime) => Time.FixedDelta = fixedDeltaTime;
}

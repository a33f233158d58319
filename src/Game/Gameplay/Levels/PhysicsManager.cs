namespace Tumbrix.Gameplay.Levels;

/// <summary>The two settings of the physics that a slow machine can save on.</summary>
public sealed class PhysicsManager : IInitializable
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    public void Init() => SetDropsLayersIgnore(remoteConfigsManager.PerformanceMonitorConfig.IgnoreDropsCollisions);

    public void SetDropsLayersIgnore(bool ignore) => Physics.Pair(Layers.Drop, Layers.Drop, touch: !ignore);

    public void SetFixedDeltaTime(float fixedDeltaTime) => Time.FixedDelta = fixedDeltaTime;
}

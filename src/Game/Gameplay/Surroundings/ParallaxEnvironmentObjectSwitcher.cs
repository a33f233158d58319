namespace Tumbrix.Gameplay.Surroundings;

/// <summary>Keeps either the objects of the classic look or those of the parallax look. It decides once.</summary>
public sealed class ParallaxEnvironmentObjectSwitcher : Component
{
    public SceneObject[] DefaultObjects = [];
    public SceneObject[] ParallaxObjects = [];

    [Inject]
    readonly RemoteConfigsManager remoteConfigs = null!;

    protected override void OnCreate()
    {
        var isParallax = remoteConfigs.ParallaxEnvironmentConfig.IsEnabled;
        foreach (var each in DefaultObjects)
            each.IsActive = !isParallax;
        foreach (var each in ParallaxObjects)
            each.IsActive = isParallax;
    }
}

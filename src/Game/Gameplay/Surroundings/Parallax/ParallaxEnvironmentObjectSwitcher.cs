namespace Tumbrix.Gameplay.Surroundings.Parallax;

/// <summary>Keeps either the objects of the classic look or those of the parallax look. It decides once.</summary>
[Unused("no scenery has one")]
sealed class ParallaxEnvironmentObjectSwitcher : Component
{
    public SceneObject[] DefaultObjects = [];
    public SceneObject[] ParallaxObjects = [];

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    protected override void OnCreate()
    {
        var isParallax = remoteConfigsManager.ParallaxEnvironmentConfig.IsEnabled;
        foreach (var each in DefaultObjects)
            each.IsActive = !isParallax;
        foreach (var each in ParallaxObjects)
            each.IsActive = isParallax;
    }
}

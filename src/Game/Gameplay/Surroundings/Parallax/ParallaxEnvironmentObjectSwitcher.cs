namespace Tumbrix.Gameplay.Surroundings.Parallax;

/// <summary>Shows either the objects of the classic look or the objects of the parallax look. The choice is made once.</summary>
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

namespace Tumbrix.Core.Boot;

/// <summary>
/// Starts the game, in the window, in tools and in tests alike. The caller has opened the preferences and steps the frames.
/// </summary>
public static class GameEntry
{
    public static void Start(Platform platform)
    {
        Assets.Include(typeof(GameEntry).Assembly);
        Layers.PairUp();
        TamsekKelto.Start(platform);
        new SceneObject("Project").Add<ProjectInstaller>().Install().Forget();
        new SceneObject("Game").Add<GameInstaller>().Run().Forget();
    }
}

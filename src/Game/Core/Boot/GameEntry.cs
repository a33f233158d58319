namespace Tumbrix.Core.Boot;

/// <summary>
/// Starts the game, in the window, in tools and in tests alike. The caller steps the frames. To keep the save on the disk, the caller opens
/// the preferences first.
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

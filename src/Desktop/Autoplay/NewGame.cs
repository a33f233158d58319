using Tumbrix.Core.Boot;
using Tumbrix.Desktop.Local;

namespace Tumbrix.Desktop.Autoplay;

/// <summary>Starts the real game without a display, for tools that measure it. Its save is empty and stays in memory.</summary>
public static class NewGame
{
    /// <summary>Returns in the menu. From then on the driver's pilot fails at the first error in the log.</summary>
    public static Driver Start(int seed, Skill skill, int level = 1, bool isHeard = false)
    {
        App.Reset();
        if (isHeard)
            Sound.OpenCard();
        if (level > 1)
            SaveHeadStart(level);
        return Launch(folder: null, seed, skill);
    }

    /// <summary>The same on the save in a folder, so long after the first morning.</summary>
    public static Driver Resume(string folder, int seed, Skill skill, TimeSpan later)
    {
        App.Reset();
        Preferences.Open(folder);
        Clock.Utc += later;
        return Launch(folder, seed, skill);
    }

    static Driver Launch(string? folder, int seed, Skill skill)
    {
        Log.Printed = null;
        string? error = null;
        App.Logged += line => error ??= line.Level == LogLevel.Error ? line.ToString() : null;
        Rng.Seed(seed);
        GameEntry.Start(LocalPlatform.Create(folder));
        RemoteConfigs.GetItemOrDefault<GameCoreConfig>().MinimalSplashDuration = 0;

        var pilot = new Pilot(skill, seed);
        var driver = new Driver { Pilot = () => error is null ? pilot.Steer() : throw new DriverException($"The game logged: {error}") };
        var splash = Scene.All<SplashScreenView>().Single();
        driver.Until(() => !splash.IsShown, what: "The end of the splash");
        return driver;
    }

    public static void SaveHeadStart(int level)
    {
        var save = new PlayerDataManager();
        save.PreInit();
        HeadStart.Give(save, level);
        save.HardSaveAllData();
    }
}

using Tumbrix.Core.Boot;
using Tumbrix.Desktop.Local;

namespace Tumbrix.Autoplay;

/// <summary>Starts the game without a display.</summary>
public static class NewGame
{
    static string? firstError;

    /// <summary>
    /// Starts a new game at the given level, with the save in memory, and returns when the splash has gone. The driver's pilot throws if
    /// the game has logged an error.
    /// </summary>
    public static Driver Start(int seed, Skill skill, int level = 1, bool isHeard = false)
    {
        App.Reset();
        if (isHeard)
            Sound.OpenCard();
        if (level > 1)
            SaveHeadStart(level);
        return Launch(folder: null, seed, skill);
    }

    /// <summary>
    /// Like <see cref="Start"/>, but with the save in a folder, and with the clock set forward by <paramref name="later"/>.
    /// </summary>
    public static Driver Resume(string folder, int seed, Skill skill, TimeSpan later, Ledger? ledger = null)
    {
        App.Reset();
        Preferences.Open(folder);
        Clock.Utc += later;
        return Launch(folder, seed, skill, ledger);
    }

    /// <summary>Throws if the game has logged an error since its start.</summary>
    public static void CheckLog()
    {
        if (firstError is not null)
            throw new DriverException($"The game logged: {firstError}");
    }

    static Driver Launch(string? folder, int seed, Skill skill, Ledger? ledger = null)
    {
        Log.Printed = null;
        firstError = null;
        App.Logged += line => firstError ??= line.Level == LogLevel.Error ? line.ToString() : null;
        Rng.Seed(seed);
        GameEntry.Start(LocalPlatform.Create(folder));
        RemoteConfigs.GetItemOrDefault<GameCoreConfig>().MinimalSplashDuration = 0;
        ledger?.Listen();

        var pilot = new Pilot(skill, seed);
        var driver = new Driver
        {
            Pilot = () =>
            {
                CheckLog();
                return pilot.Steer();
            },
        };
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

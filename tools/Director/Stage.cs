using System.IO;
using Tumbrix.Autoplay;
using Tumbrix.Core.Boot;
using Tumbrix.Desktop.Local;
using Tumbrix.Desktop.Showcase;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Ui.Shared.Nesting;
using IoPath = System.IO.Path;

namespace Tumbrix.Director;

/// <summary>Runs the real game without a display, takes screenshots and collects logged errors.</summary>
sealed class Stage : IDisposable
{
    readonly Options options;
    readonly DirectoryInfo scratch = Directory.CreateTempSubdirectory("director");
    readonly List<string> errors = [];
    Studio? studio;

    public Stage(Options options)
    {
        this.options = options;
        Driver = new Driver { Photographer = Photograph };
        Hire(Skill.Sure);
    }

    /// <summary>Raised at every start, as soon as the basic services and the configurations are bound.</summary>
    public event Action? Configuring;

    public Driver Driver { get; }

    /// <summary>Declines perks and boosters by default, so that most scripts can ignore them.</summary>
    public Chooser Chooser { get; } = new();

    /// <summary>Replaces the settings file from the next start on.</summary>
    public LocalSettings? Settings { get; set; }

    /// <summary>The connection to the backend. If the connection is cut, it stays cut after a restart.</summary>
    public CuttableLine Line { get; private set; } = null!;
    public bool HasErrors => errors.Count > 0;

    /// <summary>Starts the game on a new save, or on the save that the options name, at the level and in the language asked for.</summary>
    public void Begin(string? language)
    {
        App.Reset();
        scratch.Delete(recursive: true);
        scratch.Create();
        Power();
        PrepareSave(language);
        StartGame();
    }

    /// <summary>Closes or crashes the game, and starts it again with the clock moved forward by this many seconds.</summary>
    public void Restart(float secondsLater, bool crashes = false)
    {
        var then = Clock.Utc.AddSeconds(secondsLater);
        if (!crashes)
            App.Quit();
        Power();
        Clock.Utc = then;
        StartGame();
    }

    public void Hire(Skill skill) => Driver.Pilot = new Pilot(skill, options.Seed).Steer;

    public void ShowTestPicture()
    {
        Power();
        TestPicture.Build();
    }

    public List<string> TakeErrors()
    {
        List<string> taken = [.. errors];
        errors.Clear();
        return taken;
    }

    public void Dispose()
    {
        App.Quit();
        App.Reset();
        studio?.Dispose();
        scratch.Delete(recursive: true);
    }

    string SaveFolder => options.SaveFolder ?? scratch.FullName;

    void Power()
    {
        App.Reset();
        App.Logged += line =>
        {
            if (line.Level == LogLevel.Error)
                errors.Add(line.Text);
        };
        Rng.Seed(options.Seed);
        if (!Preferences.Open(SaveFolder))
            throw new DriverException($"Another game is using {SaveFolder}.");
    }

    /// <summary>Writes the level and the language that were asked for into the save.</summary>
    void PrepareSave(string? language)
    {
        var save = new PlayerDataManager();
        save.PreInit();
        if (options.Level is { } level)
            HeadStart.Give(save, level);
        if (language is not null)
        {
            save.Get<LanguageData>().Language = language;
            save.Get<LanguageData>().IsLanguageSetAutomatically = true;
            save.Save<LanguageData>();
        }
        save.HardSaveAllData();
    }

    /// <summary>Starts the game, and runs it until the splash has gone or an error has been logged.</summary>
    void StartGame()
    {
        var platform = LocalPlatform.Create(SaveFolder, Settings);
        Line = new(platform.Backend) { IsReachable = Line?.IsReachable ?? true, Answers = Line?.Answers ?? true };
        GameEntry.Start(platform with { Backend = Line });
        RemoteConfigs.GetItemOrDefault<GameCoreConfig>().MinimalSplashDuration = 0;
        Configuring?.Invoke();
        Chooser.Start();
        var splash = Scene.All<SplashScreenView>().Single();
        Driver.Until(() => !splash.IsShown || HasErrors, what: "The end of the splash");
        ProjectContext.Container.Get<BurstEffectManager>().Sent += (type, counter) =>
        {
            if (FreeRoom.FaultOfFlight(counter) is { } control)
                errors.Add($"{type} flies onto {control}");
        };
    }

    void Photograph(string name)
    {
        string file = IoPath.Combine(options.Out, $"{name}.png");
        (studio ??= Studio.Open()).Save(file);
        Console.WriteLine(file);
        errors.AddRange(FreeRoom.Faults().Select(fault => $"{name}: {fault}"));
    }
}

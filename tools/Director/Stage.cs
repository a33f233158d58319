using System.IO;
using Tumbrix.Desktop.Showcase;
using IoPath = System.IO.Path;

namespace Tumbrix.Director;

/// <summary>The real game without a display: starts and ends it, takes its pictures and keeps its logged errors.</summary>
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
    }

    public Driver Driver { get; }

    /// <summary>Starts the game on a new save, or on the one given, at the level and in the language asked for.</summary>
    public void Begin()
    {
        App.Reset();
        scratch.Delete(recursive: true);
        scratch.Create();
        Power();
        StartGame();
    }

    /// <summary>Closes the game as its window's button does, and starts it again so many seconds later.</summary>
    public void Restart(float secondsLater)
    {
        var then = Clock.Utc.AddSeconds(secondsLater);
        App.Quit();
        Power();
        Clock.Utc = then;
        StartGame();
    }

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

    void StartGame()
    {
        Localization.SetLanguage(options.Language ?? Localization.English);
        new SceneObject("Camera").Add<Camera>().Background = Color.Hex(0x5FB4E8);
    }

    void Photograph(string name)
    {
        string file = IoPath.Combine(options.Out, $"{name}.png");
        (studio ??= Studio.Open()).Save(file);
        Console.WriteLine(file);
    }
}

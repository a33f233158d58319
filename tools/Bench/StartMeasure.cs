using System.Diagnostics;
using System.IO;
using Tumbrix.Desktop;
using Tumbrix.Desktop.Autoplay;

namespace Tumbrix.Bench;

/// <summary>A process of its own that opens the graphics card, starts the game on an empty save, draws the menu once and ends.</summary>
sealed class StartMeasure : IMeasure
{
    public const string Switch = "--to-menu";

    public static void GoToMenu(string folder)
    {
        QuickStart.Begin(folder);
        using var studio = Studio.Open();
        NewGame.Start(seed: 0, Skill.Sure);
        studio.Gpu.DrawScene(27, 48);
    }

    /// <summary>Each the best of three: others at work on the machine can only add to it.</summary>
    public IEnumerable<Figure> Take()
    {
        var scratch = Directory.CreateTempSubdirectory("bench");
        string[] folders = [.. "abc".Select(name => scratch.CreateSubdirectory($"{name}").FullName)];
        yield return new("first-start-to-menu-seconds", folders.Min(Seconds), 2);
        yield return new("later-start-to-menu-seconds", folders.Min(Seconds), 2);
        scratch.Delete(recursive: true);
    }

    static double Seconds(string folder)
    {
        long start = Stopwatch.GetTimestamp();
        using var process = Process.Start("dotnet", [typeof(StartMeasure).Assembly.Location, Switch, folder]);
        process.WaitForExit();
        return process.ExitCode == 0 ? Stopwatch.GetElapsedTime(start).TotalSeconds : double.NaN;
    }
}

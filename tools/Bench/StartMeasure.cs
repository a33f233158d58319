using System.Diagnostics;
using Tumbrix.Desktop.Autoplay;

namespace Tumbrix.Bench;

/// <summary>A process of its own that opens the graphics card, starts the game on an empty save, draws the menu once and ends.</summary>
sealed class StartMeasure : IMeasure
{
    public const string Switch = "--to-menu";

    public static void GoToMenu()
    {
        using var studio = Studio.Open();
        NewGame.Start(seed: 0, Skill.Sure);
        studio.Gpu.DrawScene(27, 48);
    }

    /// <summary>The best of three: others at work on the machine can only add to it.</summary>
    public IEnumerable<Figure> Take() => [new("start-to-menu-seconds", Enumerable.Range(0, 3).Min(_ => Seconds()), 2)];

    static double Seconds()
    {
        long start = Stopwatch.GetTimestamp();
        using var process = Process.Start("dotnet", [typeof(StartMeasure).Assembly.Location, Switch]);
        process.WaitForExit();
        return process.ExitCode == 0 ? Stopwatch.GetElapsedTime(start).TotalSeconds : double.NaN;
    }
}

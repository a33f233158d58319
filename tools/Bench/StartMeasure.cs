using System.Diagnostics;
using System.IO;
using Tumbrix.Desktop;
using IoPath = System.IO.Path;

namespace Tumbrix.Bench;

/// <summary>How long the built and the packaged program take to reach the menu, on an empty save and on a used one.</summary>
sealed class StartMeasure : IMeasure
{
    static readonly string repository = IoPath.GetDirectoryName(Content.Root)!;

    public IEnumerable<Figure> Take()
    {
        var (first, later) = Starts("dotnet", typeof(QuickStart).Assembly.Location);
        yield return new("first-start-to-menu-seconds", first, 2);
        yield return new("later-start-to-menu-seconds", later, 2);
        (first, later) = Starts(Package());
        yield return new("packaged-first-start-to-menu-seconds", first, 1.2);
        yield return new("packaged-later-start-to-menu-seconds", later, 1.2);
    }

    /// <summary>Each result is the shortest of three times, because other work on the machine can only add to the time.</summary>
    static (double First, double Later) Starts(string program, params string[] arguments)
    {
        var scratch = Directory.CreateTempSubdirectory("bench");
        string[] folders = [.. "abc".Select(name => scratch.CreateSubdirectory($"{name}").FullName)];
        double first = folders.Min(Seconds);
        double later = folders.Min(Seconds);
        scratch.Delete(recursive: true);
        return (first, later);

        double Seconds(string folder)
        {
            long start = Stopwatch.GetTimestamp();
            OwnProcess.Output(program, [.. arguments, "--save", folder, "--to-menu"]);
            return Stopwatch.GetElapsedTime(start).TotalSeconds;
        }
    }

    /// <summary>Packages the game and returns the program's path. The last line that the script prints names the archive.</summary>
    static string Package()
    {
        string archive = OwnProcess.Output("bash", [IoPath.Combine(repository, "package")])[^1];
        string folder = IoPath.Combine(repository, archive.Replace(".tar.gz", "").Replace(".zip", ""));
        return Directory.GetFiles(folder, OperatingSystem.IsWindows() ? "Tumbrix.exe" : "Tumbrix", SearchOption.AllDirectories).Single();
    }
}

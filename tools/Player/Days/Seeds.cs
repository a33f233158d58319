using System.Diagnostics;
using Newtonsoft.Json;

namespace Tumbrix.Player.Days;

/// <summary>Plays each seed in a process of its own, because a process can hold only one game.</summary>
static class Seeds
{
    public const string Switch = "--one";

    const string MemoryDisk = "/dev/shm";

    public static bool PrintOne(Options options)
    {
        using Month month = new(options.Seed, options);
        try
        {
            Console.WriteLine(JsonConvert.SerializeObject(month.Play()));
            return true;
        }
        catch (DriverException failure)
        {
            Console.Error.WriteLine(failure.Message);
            return false;
        }
    }

    /// <summary>Returns the runs that succeed. A run that fails writes the reason to the error stream.</summary>
    public static List<Run> PlaySideBySide(Options options, string[] args) =>
        [.. Enumerable.Range(options.Seed, options.Seeds).AsParallel().AsOrdered().Select(seed => Play(seed, args)).OfType<Run>()];

    static Run? Play(int seed, string[] args)
    {
        ProcessStartInfo start = new("dotnet", [typeof(Seeds).Assembly.Location, Switch, .. args, "--seed", $"{seed}"])
        {
            RedirectStandardOutput = true,
        };
        // The game saves thousands of times, and would wait for the disk each time.
        if (System.IO.Directory.Exists(MemoryDisk))
            start.Environment["TMPDIR"] = MemoryDisk;
        using var process = Process.Start(start)!;
        string output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return process.ExitCode == 0 ? JsonConvert.DeserializeObject<Run>(output) : null;
    }
}

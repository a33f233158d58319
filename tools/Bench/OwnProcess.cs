using System.Diagnostics;
using System.Globalization;

namespace Tumbrix.Bench;

/// <summary>Runs a part of a measure in a new process, where nothing is compiled or loaded yet and nothing else takes up memory.</summary>
static class OwnProcess
{
    /// <summary>The numbers that it printed, one a line.</summary>
    public static double[] Run(params string[] arguments)
    {
        ProcessStartInfo start = new("dotnet", [typeof(OwnProcess).Assembly.Location, .. arguments]) { RedirectStandardOutput = true };
        start.Environment["ALSOFT_DRIVERS"] = "null";
        using var process = Process.Start(start)!;
        string[] lines = process.StandardOutput.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
        process.WaitForExit();
        return process.ExitCode == 0
            ? [.. lines.Select(line => double.Parse(line, CultureInfo.InvariantCulture))]
            : throw new InvalidOperationException($"'{string.Join(' ', arguments)}' ended with status {process.ExitCode}.");
    }

    public static void Print(double number) => Console.WriteLine(number.ToString(CultureInfo.InvariantCulture));
}

using System.Diagnostics;
using System.Globalization;

namespace Tumbrix.Bench;

/// <summary>Runs a part of a measurement in a new process, where nothing is compiled or loaded yet.</summary>
static class OwnProcess
{
    /// <summary>The numbers that the process printed, one in each line.</summary>
    public static double[] Run(params string[] arguments) =>
        [
            .. Output("dotnet", [typeof(OwnProcess).Assembly.Location, .. arguments])
                .Select(line => double.Parse(line, CultureInfo.InvariantCulture)),
        ];

    /// <summary>Runs a program and returns the lines that it printed. Throws if the program ends with an error.</summary>
    public static string[] Output(string program, string[] arguments)
    {
        ProcessStartInfo start = new(program, arguments) { RedirectStandardOutput = true };
        start.Environment["ALSOFT_DRIVERS"] = "null";
        using var process = Process.Start(start)!;
        string[] lines = process.StandardOutput.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
        process.WaitForExit();
        return process.ExitCode == 0
            ? lines
            : throw new InvalidOperationException($"'{program} {string.Join(' ', arguments)}' ended with status {process.ExitCode}.");
    }

    /// <summary>The lowest value of each number in three runs, because other work on the machine usually raises the numbers.</summary>
    public static double[] BestOfThree(params string[] arguments) =>
        [.. Run(arguments).Zip(Run(arguments), Math.Min).Zip(Run(arguments), Math.Min)];

    public static void Print(double number) => Console.WriteLine(number.ToString(CultureInfo.InvariantCulture));
}

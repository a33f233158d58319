using System.Globalization;
using Tumbrix.Bench;

// dotnet run -c Release --project tools/Bench [WORD] runs every measure, or those whose class name contains the word.
switch (args)
{
    case [ScreensMeasure.Switch]:
        ScreensMeasure.PrintOpenings();
        return Environment.ExitCode;
    case [WorstFrameMeasure.Switch, var level]:
        WorstFrameMeasure.PrintFrames(int.Parse(level, CultureInfo.InvariantCulture));
        return 0;
    case [MemoryMeasure.Switch]:
        MemoryMeasure.PrintTour();
        return 0;
}

#if DEBUG
Console.Error.WriteLine("The limits are for a release build: add -c Release.");
#endif

var measures = typeof(IMeasure)
    .Assembly.GetTypes()
    .Where(type => type.IsClass && type.IsAssignableTo(typeof(IMeasure)))
    .Where(type => args.Length == 0 || type.Name.Contains(args[0], StringComparison.OrdinalIgnoreCase))
    .OrderBy(type => type.Name, StringComparer.Ordinal)
    .ToList();
if (measures is [])
{
    Console.Error.WriteLine($"There is no measure {args[0]}.");
    return 1;
}

bool allHold = true;
foreach (var type in measures)
{
    App.Reset();
    try
    {
        foreach (var figure in ((IMeasure)Activator.CreateInstance(type)!).Take())
        {
            Console.WriteLine(figure);
            allHold &= figure.Holds;
        }
    }
    catch (Exception failure)
    {
        Console.WriteLine($"{type.Name} failed: {failure.Message}");
        allHold = false;
    }
}
return allHold ? 0 : 1;

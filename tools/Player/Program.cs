/*
 * Picks a mode by the first word and reports success through the exit code. The words perks, kinds
 * and items lead to their own reports, and anything else must parse as options. Without the seeds
 * switch, the runs of the seeds are gathered, averaged into a table and judged by Targets.
 */
using System.Diagnostics;
using System.Globalization;
using Tumbrix.Player;
using Tumbrix.Player.Days;

CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
if (args is ["perks", .. var words])
    return PerkWorth.Report(words) ? 0 : 1;
if (args is ["kinds", .. var kinds])
    return Kinds.Report(kinds) ? 0 : 1;
if (args is ["items", .. var names])
    return ItemWorth.Report(names) ? 0 : 1;
// The switch is cut off before parsing, because Options.Parse wants the level count first.
// Successful parsing also proves that args isn't empty, which the read of args[0] below relies on.
if (Options.Parse(args is [Seeds.Switch, .. var rest] ? rest : args) is not { } options)
{
    Console.Error.WriteLine(Options.Usage);
    return 2;
}
if (args[0] == Seeds.Switch)
    return Seeds.PrintOne(options) ? 0 : 1;

var watch = Stopwatch.StartNew();
var runs = Seeds.PlaySideBySide(options, args);
if (runs.Count == 0)
    return 1;

Console.WriteLine("level kind             tries seconds    coins power hit points");
// A level number that had different types in different runs gets a row for each type.
foreach (var level in runs.SelectMany(run => run.Levels).GroupBy(it => (it.Level, it.Type)))
    Console.WriteLine(
        $"{level.Key.Level, 5} {level.Key.Type, -16} {level.Average(it => it.Tries), 5:0.0} {level.Average(it => it.Seconds), 7:0.0} "
            + $"{level.Average(it => it.Coins), 8:0} {level.Average(it => it.Power), 5:0} {level.Average(it => it.HitPoints), 10:0}"
    );
Console.WriteLine($"\nfirst met: {string.Join(", ", Milestones.Met(runs).Select(met => $"{met.First} at {met.Level}"))}\n");
if (Encounters.NeverMet(runs, options.Levels).ToList() is [_, ..] missing)
    Console.WriteLine($"never met: {string.Join(", ", missing)}\n");
Console.WriteLine($"walls: {string.Join(", ", Walls.Of(runs).DefaultIfEmpty("none"))}\n");
var verdicts = Targets.Judge(runs, options);
verdicts.ForEach(verdict => Console.WriteLine(verdict));
Console.WriteLine($"{runs.Count} of {options.Seeds} seeds in {watch.Elapsed.TotalSeconds:0} s.");
// A missing seed fails the command even if the verdicts hold: 9 runs for 10 seeds return 1.
return runs.Count == options.Seeds && verdicts.TrueForAll(verdict => verdict.Holds) ? 0 : 1;

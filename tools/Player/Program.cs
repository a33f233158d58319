using System.Diagnostics;
using System.Globalization;
using Tumbrix.Desktop.Autoplay;
using Tumbrix.Player;

CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
if (args is ["perks", .. var words])
    return PerkWorth.Report(words) ? 0 : 1;
if (args is ["kinds", .. var kinds])
    return Kinds.Report(kinds) ? 0 : 1;
if (args is ["items", .. var names])
    return ItemWorth.Report(names) ? 0 : 1;
if (Options.Parse(args) is not { } options)
{
    Console.Error.WriteLine(Options.Usage);
    return 2;
}

List<List<LevelOutcome>> runs = [];
var watch = Stopwatch.StartNew();
var gameSeconds = 0.0;
for (int seed = options.Seed; seed < options.Seed + options.Seeds; seed++)
{
    Console.WriteLine($"seed {seed}\nlevel tries seconds    coins upgrades power damage");
    var career = new Career(NewGame.Start(seed, options.Skill));
    runs.Add([.. Enumerable.Range(0, options.Levels).Select(_ => Print(career.WinLevel()))]);
    gameSeconds += Time.RealNow;
}

var verdicts = Targets.Judge(runs);
Console.WriteLine();
Console.WriteLine(string.Join(Environment.NewLine, verdicts));
Console.WriteLine($"{gameSeconds / 60:0} minutes of play in {watch.Elapsed.TotalSeconds:0.0} s.");
return verdicts.TrueForAll(verdict => verdict.Holds) ? 0 : 1;

static LevelOutcome Print(LevelOutcome it)
{
    Console.WriteLine(
        $"{it.Level, 5} {it.Tries, 5} {it.Seconds, 7:0.0} {it.Coins, 8:0} {it.Upgrades, 8} {it.Power, 5} {it.Gain, 6:+0%;-0%;}"
    );
    return it;
}

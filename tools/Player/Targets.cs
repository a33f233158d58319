using Tumbrix.Desktop.Autoplay;

namespace Tumbrix.Player;

/// <summary>The curve that the levels are tuned for, held against what was played.</summary>
static class Targets
{
    public static List<Verdict> Judge(List<List<LevelOutcome>> runs)
    {
        List<LevelOutcome> all = [.. runs.SelectMany(run => run)];
        var first = all.FindAll(it => it.Level == 1);
        var early = all.FindAll(it => it.Level is >= 2 and <= 10);
        var later = all.FindAll(it => it.Level > 10);
        List<Verdict> verdicts =
        [
            new("level 1: won at the first try, %", Percent(first, it => it.Tries == 1), 100, 100),
            new("level 1: shortest, s", first.Min(it => it.Seconds), 25, 45),
            new("level 1: longest, s", first.Max(it => it.Seconds), 25, 45),
            new("longest level, s", all.Max(it => it.Seconds), 0, 100),
            new("levels 2 to 10: won at the first try, %", Percent(early, it => it.Tries == 1), 65, 80),
            new("later levels: more than one try, %", Percent(later, it => it.Tries > 1), 25, 34),
            new("most tries", all.Max(it => it.Tries), 1, 6),
        ];
        // A short run has nothing to say of the later levels.
        return verdicts.FindAll(verdict => !double.IsNaN(verdict.Value));
    }

    public static double Percent(List<LevelOutcome> levels, Func<LevelOutcome, bool> counts) => 100.0 * levels.Count(counts) / levels.Count;
}

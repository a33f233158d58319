using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Player.Days;

namespace Tumbrix.Player;

/// <summary>Finds the levels that take too many tries, and judges how many tries the levels take.</summary>
static class Walls
{
    const double MostTriesOfALevel = 5;
    const int MostTriesOfAPlayer = 20;

    /// <summary>Every level that takes too many tries on average, or took somebody far too many.</summary>
    public static IEnumerable<string> Of(List<Run> runs) =>
        from level in ByNumber(runs)
        let mean = level.Average(it => it.Tries)
        let worst = level.Max(it => it.Tries)
        where mean > MostTriesOfALevel || worst > MostTriesOfAPlayer
        select $"{level.Key} {level.First().Type} ({mean:0.0} tries, at most {worst})";

    /// <param name="mostTriesAtFirst">The most tries that any of the levels 2 to 10 may take on average.</param>
    public static IEnumerable<Verdict> Judge(List<Run> runs, double mostTriesAtFirst = MostTriesOfALevel)
    {
        var levels = ByNumber(runs).ToList();
        List<LevelOutcome> all = [.. levels.SelectMany(level => level)];
        yield return new("won within six tries, %", Targets.Percent(all, it => it.Tries <= 6), 95, 100);
        yield return new("tries of the hardest level", HardestOf(levels), 1, MostTriesOfALevel);
        yield return new(
            "tries of the hardest from 2 to 10",
            HardestOf(levels.FindAll(it => it.Key is >= 2 and <= 10)),
            1,
            mostTriesAtFirst
        );
        yield return new($"more than {MostTriesOfAPlayer} tries, %", Targets.Percent(all, it => it.Tries > MostTriesOfAPlayer), 0, 0.2);
    }

    static IEnumerable<IGrouping<int, LevelOutcome>> ByNumber(List<Run> runs) =>
        runs.SelectMany(run => run.Levels).Where(it => it.Type != LevelType.MapEvent).GroupBy(it => it.Level);

    static double HardestOf(List<IGrouping<int, LevelOutcome>> levels) =>
        levels.Select(level => level.Average(it => it.Tries)).DefaultIfEmpty(double.NaN).Max();
}

/*
 * Turns played levels into verdicts, each of which sets a figure against a range. Judge chooses
 * the checks for whole runs by skill and temper, and OfKinds also serves callers that have only
 * single levels. Most checks hand Verdict.Of the samples together with a function that computes
 * the figure from a group of them, so the grouping into samples matters as well as the formula.
 */
using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Player.Days;

namespace Tumbrix.Player;

/// <summary>Compares what was played with the values that the game is tuned for.</summary>
static class Targets
{
    /// <summary>
    /// The flags are joined so that the bosses share one row of targets. OfKinds tests
    /// type.HasFlag(it.Type), which is true for each of the three.
    /// </summary>
    const LevelType Bosses = LevelType.BossEight | LevelType.BossFloat | LevelType.BossRoll;

    /// <summary>The target ranges: seconds for the winning try, and the percentage of levels that need more than one try.</summary>
    static readonly (LevelType Type, (int, int) Seconds, (int, int) Retried)[] Kinds =
    [
        (LevelType.Default, (35, 50), (15, 28)),
        (Bosses, (30, 50), (12, 30)),
        (LevelType.DestroyableFloor, (40, 60), (20, 40)),
        (LevelType.Dragon, (40, 60), (20, 40)),
        (LevelType.Snake, (40, 60), (12, 28)),
        (LevelType.FallingBlocks, (40, 60), (12, 28)),
        (LevelType.MapEvent, (30, 45), (0, 20)),
    ];

    public static List<Verdict> Judge(List<Run> runs, Options options)
    {
        // The arms are tried in order, so the slow skill decides the checks whatever the temper
        // is. Tempers without an arm of their own get a single, wide range for the winning try.
        IEnumerable<Verdict> verdicts = options.Temper switch
        {
            _ when options.Skill == Skill.Slow => Walls.Judge(runs, mostTriesAtFirst: 2.5),
            Temper.Thrifty => Walls.Judge(runs),
            Temper.Reference =>
            [
                .. OfTheWhole(runs),
                .. OfKinds([.. runs.Select(run => run.Levels.FindAll(it => it.Level > 10 || it.Type != LevelType.Default))]),
                .. OfColours(runs),
                .. Encounters.Judge(runs, options.Levels),
                .. Milestones.Judge(runs, options.Levels),
                .. LeagueTables.Judge(runs),
                .. OfTournaments(runs),
            ],
            Temper.NoDailyRewards =>
            [
                Verdict.Of("winning try, s", runs, them => LevelsOf(them).Average(it => it.Seconds), (0, 55)),
                Verdict.Of("tries", runs, them => LevelsOf(them).Average(it => it.Tries), (1, 2)),
            ],
            _ => [Verdict.Of("winning try, s", runs, them => LevelsOf(them).Average(it => it.Seconds), (30, 100))],
        };
        // A short run has no values for the later levels.
        return [.. verdicts.Where(verdict => !double.IsNaN(verdict.Value))];
    }

    /// <param name="samples">One list for each player, or one for each played level.</param>
    public static IEnumerable<Verdict> OfKinds(IReadOnlyList<List<LevelOutcome>> samples)
    {
        foreach (var (type, seconds, retried) in Kinds)
        {
            // Players who never met the kind are dropped, so that they don't count as empty
            // samples.
            List<List<LevelOutcome>> played =
            [
                .. samples.Select(levels => levels.FindAll(it => type.HasFlag(it.Type))).Where(it => it.Count > 0),
            ];
            if (played is [])
                continue;
            string name = type == Bosses ? nameof(Bosses) : $"{type}";
            // Levels with zero seconds are left out of this average but still count in the share
            // of retried levels below.
            yield return Of("winning try, s", all => all.Where(it => it.Seconds > 0).Average(it => it.Seconds), seconds);
            yield return Of("more than one try, %", all => Percent(all, it => it.Tries > 1), retried);
            if (type is LevelType.DestroyableFloor or LevelType.Dragon)
                yield return Of("losses to the lava, %", LavaShare, (20, 45));

            // The samples are flattened first, so each level weighs the same, not each player.
            // Three levels of 40 s from one player and one of 60 s from another average 45 s, not
            // 50 s.
            Verdict Of(string what, Func<List<LevelOutcome>, double> figure, (int, int) meant) =>
                Verdict.Of($"{name}: {what}", played, some => figure([.. some.SelectMany(levels => levels)]), meant);
        }
    }

    /// <summary>
    /// Every try but the last counts as a loss. Levels with 3 tries and 1 try have 2 losses, so one
    /// collapse gives 50%. Max avoids a division by zero when nothing was lost.
    /// </summary>
    public static double LavaShare(List<LevelOutcome> levels) =>
        100.0 * levels.Sum(it => it.Collapses) / Math.Max(1, levels.Sum(it => it.Tries - 1));

    /// <summary>
    /// An empty list gives 0.0 / 0, which is NaN and not an exception. Judge relies on this to drop
    /// checks that have no levels.
    /// </summary>
    public static double Percent(List<LevelOutcome> levels, Func<LevelOutcome, bool> counts) => 100.0 * levels.Count(counts) / levels.Count;

    static List<LevelOutcome> LevelsOf(IEnumerable<Run> runs) => [.. runs.SelectMany(run => run.Levels)];

    static IEnumerable<Verdict> OfTheWhole(List<Run> runs)
    {
        yield return Of(
            "level 1: won at the first try, %",
            run => run.Levels.FindAll(it => it.Level == 1),
            it => it.Tries == 1,
            (100, 100)
        );
        yield return Of(
            "levels 2 to 10: more than one try, %",
            run => run.Levels.FindAll(it => it is { Level: >= 2 and <= 10, Type: LevelType.Default }),
            it => it.Tries > 1,
            (10, 25)
        );
        // DistinctBy keeps the first level of each type in list order, so this check needs
        // run.Levels to be in the order of play.
        yield return Of(
            "first level of a kind: won at once, %",
            run => run.Levels.DistinctBy(it => it.Type),
            it => it.Tries == 1,
            (80, 100)
        );
        yield return Of("within 100 s and six tries, %", run => run.Levels, it => it is { Seconds: <= 100, Tries: <= 6 }, (99, 100));

        // The selected levels of the given runs are pooled before the percentage is taken.
        Verdict Of(string name, Func<Run, IEnumerable<LevelOutcome>> which, Func<LevelOutcome, bool> counts, (int, int) meant) =>
            Verdict.Of(name, runs, them => Percent([.. them.SelectMany(which)], counts), meant);
    }

    /// <summary>A tournament is meant to be won about every other time.</summary>
    static IEnumerable<Verdict> OfTournaments(List<Run> runs) =>
        from stretch in (Range[])[15..60, 60..150, 150..300, 300..500]
        let played = runs.ConvertAll(run => run.Tournaments.FindAll(it => stretch.Start.Value <= it.Level && it.Level < stretch.End.Value))
            .FindAll(some => some.Count > 0)
        where played is [_, ..]
        select Verdict.Of(
            $"tournaments won, levels {stretch.Start} to {stretch.End}, %",
            played,
            some => 100 * some.SelectMany(it => it).Average(it => it.IsWon ? 1 : 0),
            (40, 60)
        );

    /// <summary>Checks that no colour has more than half of the balls, because colours tell strong balls from weak ones.</summary>
    static IEnumerable<Verdict> OfColours(List<Run> runs)
    {
        foreach (var type in (LevelType[])[LevelType.Default, LevelType.DestroyableFloor])
        {
            // Levels are grouped by number across the runs, so each verdict compares the same
            // level as different players met it.
            var levels = LevelsOf(runs)
                .Where(it => it.Type == type && it.Level <= 300)
                .GroupBy(it => it.Level)
                .Select(them => Verdict.Of($"{type} {them.Key}: one colour, %", [.. them], ShareOfOneColour, (0, 50)))
                .ToList();
            // This is the plain mean of the levels' shares, whatever the number of balls in each.
            // Average would throw on an empty list, so NaN stands in and Judge removes the
            // verdict.
            yield return new($"{type}: one colour, %", levels.Select(it => it.Value).DefaultIfEmpty(double.NaN).Average(), 0, 50);
            // A level that was played only once is skipped, because one fight says little.
            foreach (var level in levels.Where(it => it.Drift > 0 && !it.Holds))
                yield return level;
        }
    }

    /// <summary>
    /// Returns the share of the most frequent colour, in percent, over the given levels together.
    /// </summary>
    static double ShareOfOneColour(IEnumerable<LevelOutcome> levels)
    {
        // Index pairs each count with its position, which identifies the colour, and the counts at
        // the same position are added up. Levels with [6, 2] and [3, 1] give 9 and 3, so the share
        // is 75%.
        double[] balls =
        [
            .. levels.SelectMany(it => it.Colours.Index()).GroupBy(it => it.Index).Select(color => (double)color.Sum(it => it.Item)),
        ];
        return 100 * balls.Max() / balls.Sum();
    }
}

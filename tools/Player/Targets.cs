using Tumbrix.Desktop.Autoplay;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Player.Days;

namespace Tumbrix.Player;

/// <summary>The curve that the levels are tuned for, held against what was played.</summary>
static class Targets
{
    const LevelType Bosses = LevelType.BossEight | LevelType.BossFloat | LevelType.BossRoll;

    /// <summary>The seconds of the winning try, and the percentage of levels that need a second one.</summary>
    static readonly (LevelType Type, (int, int) Seconds, (int, int) Retried)[] Kinds =
    [
        (LevelType.Default, (35, 50), (25, 34)),
        (Bosses, (30, 50), (30, 45)),
        (LevelType.DestroyableFloor, (40, 60), (30, 45)),
        (LevelType.Dragon, (40, 60), (30, 45)),
        (LevelType.Snake, (40, 60), (20, 30)),
        (LevelType.FallingBlocks, (40, 60), (20, 30)),
        (LevelType.MapEvent, (30, 45), (0, 20)),
    ];

    public static List<Verdict> Judge(List<Run> runs, Options options)
    {
        List<LevelOutcome> all = [.. runs.SelectMany(run => run.Levels)];
        IEnumerable<Verdict> verdicts = options.Temper switch
        {
            Temper.Reference =>
            [
                .. OfTheWhole(runs, all),
                .. OfKinds(all.FindAll(it => it.Level > 10 || it.Type != LevelType.Default)),
                .. Encounters.Judge(runs, options.Levels),
                .. Milestones.Judge(runs, options.Levels),
                .. LeagueTables.Judge(runs),
            ],
            Temper.NoDailyRewards =>
            [
                new("winning try, s", all.Average(it => it.Seconds), 0, 55),
                new("tries", all.Average(it => it.Tries), 1, 2),
            ],
            _ => [new("winning try, s", all.Average(it => it.Seconds), 30, 100)],
        };
        // A short run has nothing to say of the later levels.
        return [.. verdicts.Where(verdict => !double.IsNaN(verdict.Value))];
    }

    public static IEnumerable<Verdict> OfKinds(List<LevelOutcome> played)
    {
        foreach (var (type, seconds, retried) in Kinds)
        {
            if (played.FindAll(it => type.HasFlag(it.Type)) is not [_, ..] all)
                continue;
            string name = type == Bosses ? nameof(Bosses) : $"{type}";
            yield return new(
                $"{name}: winning try, s",
                all.Where(it => it.Seconds > 0).Average(it => it.Seconds),
                seconds.Item1,
                seconds.Item2
            );
            yield return new($"{name}: more than one try, %", Percent(all, it => it.Tries > 1), retried.Item1, retried.Item2);
            if (type is LevelType.DestroyableFloor or LevelType.Dragon)
                yield return new($"{name}: losses to the lava, %", LavaShare(all), 20, 45);
        }
    }

    public static double LavaShare(List<LevelOutcome> levels) =>
        100.0 * levels.Sum(it => it.Collapses) / Math.Max(1, levels.Sum(it => it.Tries - 1));

    public static double Percent(List<LevelOutcome> levels, Func<LevelOutcome, bool> counts) => 100.0 * levels.Count(counts) / levels.Count;

    static IEnumerable<Verdict> OfTheWhole(List<Run> runs, List<LevelOutcome> all)
    {
        var early = all.FindAll(it => it is { Level: >= 2 and <= 10, Type: LevelType.Default });
        List<LevelOutcome> firstsOfKinds = [.. runs.SelectMany(run => run.Levels.DistinctBy(it => it.Type))];
        yield return new("level 1: won at the first try, %", Percent(all.FindAll(it => it.Level == 1), it => it.Tries == 1), 100, 100);
        yield return new("levels 2 to 10: more than one try, %", Percent(early, it => it.Tries > 1), 20, 35);
        yield return new("first level of a kind: won at once, %", Percent(firstsOfKinds, it => it.Tries == 1), 80, 100);
        yield return new("within 100 s and six tries, %", Percent(all, it => it is { Seconds: <= 100, Tries: <= 6 }), 99, 100);
    }
}

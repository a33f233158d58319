using Tumbrix.Desktop.Autoplay;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Player;

/// <summary>Plays the special kinds of level at their own numbers, each time as a new player who has just come so far.</summary>
static class Kinds
{
    const int UsualSeeds = 10;
    const int LastLevel = 110;

    /// <summary>The seconds of the winning try, and the percentage of levels that need a second one.</summary>
    static readonly (LevelType Type, (int, int) Seconds, (int, int) Retried)[] Rows =
    [
        (LevelType.BossEight, (30, 50), (30, 45)),
        (LevelType.BossFloat, (30, 50), (30, 45)),
        (LevelType.BossRoll, (30, 50), (30, 45)),
        (LevelType.DestroyableFloor, (40, 60), (30, 45)),
        (LevelType.Dragon, (40, 60), (30, 45)),
        (LevelType.Snake, (40, 60), (20, 30)),
        (LevelType.FallingBlocks, (40, 60), (20, 30)),
    ];

    /// <param name="words">Parts of the kinds' names; <c>x20</c> for so many seeds; numbers for these levels alone.</param>
    public static bool Report(string[] words)
    {
        int seeds = words.Select(word => word is ['x', .. var count] ? Options.Number(count) : null).Max() ?? UsualSeeds;
        int[] asked = [.. words.Select(Options.Number).OfType<int>()];
        string[] names = [.. words.Where(word => word.All(char.IsLetter))];
        NewGame.Start(seed: 0, Skill.Middling);
        var levels = (asked is [] ? Enumerable.Range(1, LastLevel) : asked).ToLookup(
            ProjectContext.Container.Get<LevelManager>().GetLevelType
        );

        Console.WriteLine("kind             level seconds retried tries  lava");
        List<Verdict> verdicts = [];
        foreach (var (type, seconds, retried) in Rows.Where(row => levels.Contains(row.Type) && IsAsked(row.Type)))
        {
            List<LevelOutcome> all = [.. levels[type].SelectMany(level => Play(type, level, seeds))];
            verdicts.Add(new($"{type}: winning try, s", all.Average(it => it.Seconds), seconds.Item1, seconds.Item2));
            verdicts.Add(new($"{type}: more than one try, %", Targets.Percent(all, it => it.Tries > 1), retried.Item1, retried.Item2));
            if (type is LevelType.DestroyableFloor or LevelType.Dragon)
                verdicts.Add(new($"{type}: losses to the lava, %", LavaShare(all), 20, 45));
        }
        verdicts.ForEach(verdict => Console.WriteLine(verdict));
        return verdicts.TrueForAll(verdict => verdict.Holds);

        bool IsAsked(LevelType type) => names is [] || names.Any(name => $"{type}".Contains(name, StringComparison.OrdinalIgnoreCase));
    }

    static double LavaShare(List<LevelOutcome> levels) =>
        100.0 * levels.Sum(it => it.Collapses) / Math.Max(1, levels.Sum(it => it.Tries - 1));

    static List<LevelOutcome> Play(LevelType type, int level, int seeds)
    {
        List<LevelOutcome> played =
        [
            .. Enumerable.Range(level * seeds, seeds).Select(seed => new Career(NewGame.Start(seed, Skill.Middling, level)).WinLevel()),
        ];
        double retried = Targets.Percent(played, it => it.Tries > 1);
        Console.WriteLine(
            $"{type, -16} {level, 5} {played.Average(it => it.Seconds), 7:0.0} {retried, 6:0}% {played.Max(it => it.Tries), 5} {LavaShare(played), 4:0}%"
        );
        return played;
    }
}

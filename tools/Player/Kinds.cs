using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Player;

/// <summary>Plays the levels of each kind, each time as a new player who has just reached the level.</summary>
static class Kinds
{
    const int UsualSeeds = 10;
    const int LastLevel = 110;

    /// <param name="words">
    /// Parts of the kinds' names, <c>x20</c> for 20 seeds, or the numbers of the levels to play. Without numbers, levels 1 to
    /// <see cref="LastLevel"/> are played.
    /// </param>
    public static bool Report(string[] words)
    {
        int seeds = words.Select(SeedsIn).Max() ?? UsualSeeds;
        int[] asked = [.. words.Select(Options.Number).OfType<int>()];
        Words names = new([.. words.Where(word => SeedsIn(word) is null && Options.Number(word) is null)]);
        if (!names.AllMatch(Enum.GetNames<LevelType>()))
            return false;
        NewGame.Start(seed: 0, Skill.Middling);
        var levels = (asked is [] ? Enumerable.Range(1, LastLevel) : asked).ToLookup(
            ProjectContext.Container.Get<LevelManager>().GetLevelType
        );

        Console.WriteLine("kind             level seconds retried tries  lava");
        List<LevelOutcome> all =
        [
            .. levels.Where(kind => names.AskFor($"{kind.Key}")).SelectMany(kind => kind.SelectMany(level => Play(kind.Key, level, seeds))),
        ];
        List<Verdict> verdicts = [.. Targets.OfKinds([.. all.Select(level => new List<LevelOutcome> { level })])];
        verdicts.ForEach(verdict => Console.WriteLine(verdict));
        if (verdicts is [])
            Console.Error.WriteLine("None of these levels is of that kind.");
        return verdicts is [_, ..] && verdicts.TrueForAll(verdict => verdict.Holds);
    }

    static int? SeedsIn(string word) => word is ['x', .. var count] ? Options.Number(count) : null;

    static List<LevelOutcome> Play(LevelType type, int level, int seeds)
    {
        List<LevelOutcome> played =
        [
            .. Enumerable.Range(level * seeds, seeds).Select(seed => new Career(NewGame.Start(seed, Skill.Middling, level)).WinLevel()),
        ];
        double retried = Targets.Percent(played, it => it.Tries > 1);
        Console.WriteLine(
            $"{type, -16} {level, 5} {played.Average(it => it.Seconds), 7:0.0} {retried, 6:0}% {played.Max(it => it.Tries), 5} {Targets.LavaShare(played), 4:0}%"
        );
        return played;
    }
}

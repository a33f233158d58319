/*
 * Holds the intended pace of progress and judges simulated runs against it. Judge takes the median
 * level at which players first met an item tier, the average power at set levels, and the average
 * longest wait for something new. The lookups go by name in Run.Firsts, whose item keys Encounters
 * builds from NameOf plus the tier's number, so the names in the tables here must match that form
 * exactly.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Drones;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;

namespace Tumbrix.Player.Days;

/// <summary>When items and their tiers should come, and how strong a player should be at certain levels.</summary>
static class Milestones
{
    /// <summary>
    /// Encounters uses the same slack for its own features.
    /// </summary>
    public const int LevelsEitherWay = 5;
    /// <summary>
    /// A fraction of the intended power, with the bounds rounded outwards: for 62 they are 52.7 and
    /// 71.3, which become 52 and 72.
    /// </summary>
    const double PowerEitherWay = 0.15;

    /// <summary>The player should have the shock wave by this level. The snake's chest on the level before brings it.</summary>
    const int ShockWaveAtTheLatest = 44;

    /// <summary>The longest wait for something new is measured from this level on.</summary>
    const int NewsFrom = 110;
    const int MostLevelsWithoutNews = 25;

    static readonly (string First, int Level)[] Firsts =
    [
        ("Weapon Default 2", 14),
        ("Ability Barrier 1", 17),
        ("Ultimate Laser 1", 21),
        ("Weapon Default 3", 29),
        ("Weapon Saw 1", 34),
        ("Weapon Boomerang 1", 39),
        ("Ability Turret 1", 49),
        ("Weapon Default 4", 54),
        ("Weapon Shotgun 1", 59),
        ("Ultimate Bfg 1", 79),
        ("Weapon Default 5", 110),
    ];

    static readonly (int Level, int Power)[] Powers = [(20, 34), (50, 62), (100, 126), (200, 226)];

    /// <summary>
    /// Throws when the name is missing from the table or stands there twice. Encounters calls this
    /// while its static fields are set up, so renaming a row can break that class too.
    /// </summary>
    public static int LevelOf(string first) => Firsts.Single(row => row.First == first).Level;

    /// <summary>
    /// Any kind other than the first three is named as a drone. Changing these texts breaks the
    /// match with the tables above.
    /// </summary>
    public static string NameOf(ItemEntry entry) =>
        entry.Kind switch
        {
            ItemType.Weapon => $"Weapon {(WeaponType)entry.Id}",
            ItemType.Ability => $"Ability {(AbilityType)entry.Id}",
            ItemType.Ultimate => $"Ultimate {(UltimateType)entry.Id}",
            _ => $"Drone {(DroneType)entry.Id}",
        };

    /// <summary>Lists what at least half of the players met, and the level by which half of the players had met it.</summary>
    public static IEnumerable<(string First, int Level)> Met(List<Run> runs) =>
        runs.SelectMany(run => run.Firsts.Keys)
            .Distinct()
            .Select(first => (first, Level: Median(runs, first)))
            .Where(met => met.Level < int.MaxValue)
            .OrderBy(met => met.Level);

    public static IEnumerable<Verdict> Judge(List<Run> runs, int levels)
    {
        // A row is judged only if its whole window was played: level 110 needs at least 115
        // levels. An item that the median player never met counts as levels + 1, which is always
        // above the window and so fails.
        foreach (var (first, level) in Firsts.Where(row => row.Level + LevelsEitherWay <= levels))
            yield return new(
                $"{first}: at level",
                Math.Min(levels + 1, Median(runs, first)),
                level - LevelsEitherWay,
                level + LevelsEitherWay
            );
        if (levels > ShockWaveAtTheLatest)
            yield return new(
                "Ability ShockWave 1: at level",
                Math.Min(levels + 1, Median(runs, "Ability ShockWave 1")),
                1,
                ShockWaveAtTheLatest
            );
        foreach (var (level, meant) in Powers.Where(row => row.Level <= levels))
        {
            // Each run must have an outcome for this level, or First throws.
            yield return Verdict.Of(
                $"power at level {level}",
                runs,
                them => them.Average(run => run.Levels.First(it => it.Level == level).Power),
                (Math.Floor(meant * (1 - PowerEitherWay)), Math.Ceiling(meant * (1 + PowerEitherWay)))
            );
        }
        if (levels > NewsFrom + MostLevelsWithoutNews)
            yield return Verdict.Of(
                $"longest wait for something new from level {NewsFrom} on",
                runs,
                them => them.Average(run => LongestWait(run, levels)),
                (0, MostLevelsWithoutNews)
            );
    }

    /// <summary>
    /// A player who never met it counts as int.MaxValue. For an even number of runs the lower
    /// middle is taken: with 4 runs it is index 1, so two players who met it are enough for a real
    /// level. An empty list of runs throws.
    /// </summary>
    public static int Median(List<Run> runs, string first) =>
        runs.Select(run => run.Firsts.GetValueOrDefault(first, int.MaxValue)).Order().ElementAt((runs.Count - 1) / 2);

    static int LongestWait(Run run, int levels)
    {
        // Both ends of the span count as news, so waits at the start and the end are measured too.
        // With news at 120 and 150 and 160 levels played, the gaps are 10, 30 and 10, and the
        // result is 30.
        int[] news = [NewsFrom, .. run.Firsts.Values.Where(level => NewsFrom < level && level <= levels).Order(), levels];
        return news.Zip(news.Skip(1), (one, next) => next - one).Max();
    }
}

using Tumbrix.Autoplay;
using Tumbrix.Meta.Items;

namespace Tumbrix.Player;

/// <summary>
/// Measures how many plain cannons of the same power each item is worth in ordinary levels. Items that are meant to be worth more are
/// played at less power, so that all levels last about equally long.
/// </summary>
static class ItemWorth
{
    const int Level = 101;
    const int Levels = 40;
    const double LevelSeconds = 40;
    const string Plain = "cannon";

    static readonly Dictionary<ItemType, double[]> Meant = new()
    {
        [ItemType.Weapon] = [1, 1.25, 1.5, 1.85, 2.3],
        [ItemType.Ability] = [0.25, 0.35, 0.45, 0.55, 0.65],
        [ItemType.Ultimate] = [0.4, 0.7, 1.2, 1.4, 2],
        [ItemType.Drone] = [0.3, 0.4, 0.5, 0.6, 0.7],
    };

    /// <summary>Measures the tiers that the words select, such as "saw3". Returns false if a word is unknown or a check fails.</summary>
    public static bool Report(string[] words)
    {
        const string Weapons = "weapons";
        Words asked = new(words);
        var items = Armoury.Items.Where(item => item.Value.Kind.HasUpgrade(item.Value.Id)).ToList();
        if (!asked.AllMatch(items.SelectMany(item => Tiers.Select(tier => $"{item.Key}{tier}")).Append(Weapons)))
            return false;
        double guess = Strength(PowerHeadStart.PowerAt(Level));
        double strength = guess * Play(Plain, tier: 1, guess).Seconds / LevelSeconds;
        double plainPace = Play(Plain, tier: 1, strength).Pace;
        bool holds = true;
        foreach (var (name, (kind, _)) in items)
        foreach (int tier in Tiers.Where(tier => asked.AskFor($"{name}{tier}")))
        {
            double meant = Meant[kind][tier - 1];
            int cannon = kind == ItemType.Weapon ? 0 : 1;
            double worth = Play(name, tier, strength / (meant + cannon)).Pace / plainPace - cannon;
            var verdict = new Verdict($"{name}, tier {tier}", worth, Math.Round(meant * 2 / 3, 2), Math.Round(meant * 4 / 3, 2));
            Console.WriteLine(verdict);
            holds &= verdict.Holds;
        }

        return holds & (!asked.AskFor(Weapons) || CompareWeapons());
    }

    static IEnumerable<int> Tiers => Enumerable.Range(1, AItem.MaxLevel);

    /// <summary>Returns false if, at any compared tier, one weapon is the best against every kind of target.</summary>
    static bool CompareWeapons()
    {
        (string Name, int Balls, int Size)[] targets = [("one small ball", 1, 0), ("one big ball", 1, 3), ("a crowd", 10, 0)];
        string[] weapons = [.. Armoury.Items.Where(item => item.Value.Kind == ItemType.Weapon).Select(item => item.Key)];
        int power = PowerHeadStart.PowerAt(Level);
        bool holds = true;
        foreach (int tier in (int[])[1, 3, 5])
        {
            HashSet<string> winners = [];
            foreach (var (name, balls, size) in targets)
            {
                var landed = weapons.ToDictionary(
                    weapon => weapon,
                    weapon => new TestTrack(Level).Shoot(balls, size, () => Armoury.Equip(weapon, tier, power)) / Strength(power)
                );
                winners.Add(landed.MaxBy(each => each.Value).Key);
                Console.WriteLine(
                    $"tier {tier} against {name}: {string.Join(", ", landed.Select(each => $"{each.Key} {each.Value:0.00}"))}"
                );
            }
            holds &= winners.Count > 1;
        }
        return holds;
    }

    /// <summary>The plain cannon's damage a second.</summary>
    static double Strength(int power) => (power + 3) * (1 + power * 0.1);

    /// <summary>Plays levels with the item. The pace is in hit points a second, divided by the plain cannon's strength.</summary>
    static (double Pace, double Seconds) Play(string item, int tier, double strength)
    {
        int power = Enumerable.Range(0, 2000).MinBy(power => Math.Abs(Strength(power) - strength));
        var track = new TestTrack(Level);
        var played = Enumerable.Range(0, Levels).Select(seed => track.Play(seed, () => TestTrack.Carry(item, tier, power))).ToList();
        double seconds = played.Sum(level => level.Seconds);
        return (played.Sum(level => level.HitPoints) / seconds / Strength(power), seconds / Levels);
    }
}

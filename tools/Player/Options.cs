/*
 * Turns the command line into an immutable set of options, or null if any word doesn't fit. Parse
 * takes the level count, and With consumes the rest two words at a time.
 */
using System.Globalization;
using Tumbrix.Autoplay;
using Tumbrix.Player.Days;

namespace Tumbrix.Player;

sealed record Options(int Levels)
{
    public const string Usage =
        "Player LEVELS [--seed FIRST] [--seeds COUNT] [--skill middling|slow|sure] [--temper NoDailyRewards|EveryVideo|WeaponOnly|Thrifty]\nPlayer perks|items [WORD ...]\nPlayer kinds [WORD ...] [LEVEL ...] [xSEEDS]";

    public int Seed { get; init; }
    public int Seeds { get; init; } = 1;
    public Skill Skill { get; init; } = Skill.Middling;

    public Temper Temper { get; init; }

    public static Options? Parse(string[] args) =>
        args is [var levels, .. var rest] && Number(levels) is > 0 and var count ? new Options(count).With(rest) : null;

    /// <summary>
    /// Each step copies the record and recurses on the remaining words, so a repeated option keeps
    /// its last value. A missing or invalid value, such as "--seeds 0", falls through to the last
    /// arm and rejects the whole line.
    /// </summary>
    Options? With(string[] args) =>
        args switch
        {
            [] => this,
            ["--seed", var seed, .. var rest] when Number(seed) is { } first => (this with { Seed = first }).With(rest),
            ["--seeds", var seeds, .. var rest] when Number(seeds) is > 0 and var count => (this with { Seeds = count }).With(rest),
            ["--skill", var name, .. var rest] when Skill.Named(name) is { } skill => (this with { Skill = skill }).With(rest),
            ["--temper", var name, .. var rest] when Enum.TryParse<Temper>(name, ignoreCase: true, out var temper) => (
                this with
                {
                    Temper = temper,
                }
            ).With(rest),
            _ => null,
        };

    /// <summary>
    /// The invariant culture makes the result independent of the machine's settings.
    /// </summary>
    public static int? Number(string word) => int.TryParse(word, CultureInfo.InvariantCulture, out int number) ? number : null;
}

/*
 * Holds the settings of the daily tournament and picks the bots' paces for a player's level. The
 * short keys are the names used in the built-in JSON, and the entries of LevelDependentBots have
 * keys of their own. The initializers and the JSON hold different level steps (30 and 60 against 1
 * to 5000), so a change to one does not change the other.
 */
using Tumbrix.Meta.Leaderboards;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Tournament;

/// <summary>The daily tournament.</summary>
public sealed class TournamentsConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsFeatureEnabled = true;

    [ShortKey("B")]
    public bool ShowRankUpAfterLevel = true;

    /// <summary>
    /// Inclusive: a player at level 15 may take part.
    /// </summary>
    [ShortKey("C")]
    public int MinLevelToStartTournament = 15;

    /// <summary>
    /// May be a fraction: 0.5 gives 1800 seconds. TournamentsManager raises the result to at least
    /// one second.
    /// </summary>
    [ShortKey("D")]
    public float TournamentDurationInHours = 1;

    [ShortKey("E"), Names(AssetKind.Text)]
    public string TournamentName = "TOURNAMENT_STAR";

    [ShortKey("G")]
    public int TournamentMembers = 5;

    /// <summary>
    /// Used for levels below the first entry of LevelDependentPresets, which with these
    /// initializers means below 30.
    /// </summary>
    [ShortKey("P"), Replace]
    public LeaderboardBotPreset[] Presets = EquallyLikely((5, 20), (10, 40), (20, 50), (30, 60), (40, 80));

    /// <summary>Each entry replaces <see cref="Presets"/> from its level on. The entries are sorted by level.</summary>
    [ShortKey("PB"), Replace]
    public LevelDependentBots[] LevelDependentPresets =
    [
        new() { MinPlayerLevel = 30, Presets = EquallyLikely((5, 20), (10, 40), (15, 45), (25, 55), (35, 75)) },
        new() { MinPlayerLevel = 60, Presets = EquallyLikely((5, 15), (5, 35), (10, 40), (20, 50), (30, 70)) },
    ];

    /// <summary>
    /// Counts starts, not finishes, so a tournament uses up its place as soon as it begins.
    /// </summary>
    [ShortKey("Q")]
    public int TournamentPerDayCount = 1;

    /// <summary>What the winner's chest holds.</summary>
    [ShortKey("R")]
    public Currencies<string> FirstPlaceRewards = new();

    public override string MinVersion => "3.9.0.0";

    public override string BuiltInJsonText =>
        """
            {"A":true,"B":true,"C":15,"D":1,"E":"TOURNAMENT_STAR","G":5,"Q":1,"R":{"A":{"10":"({clc}*8)","20":"100","161":"15"}},
             "P":[{"W":20,"F":2,"T":14},{"W":20,"F":8,"T":20},{"W":20,"F":13,"T":26},{"W":20,"F":19,"T":33},{"W":20,"F":29,"T":42}],
             "PB":[
              {"L":1,"P":[{"W":20,"F":2,"T":14},{"W":20,"F":8,"T":20},{"W":20,"F":13,"T":26},{"W":20,"F":19,"T":33},{"W":20,"F":29,"T":42}]},
              {"L":100,"P":[{"W":20,"F":2,"T":14},{"W":20,"F":8,"T":20},{"W":20,"F":13,"T":26},{"W":20,"F":19,"T":33},{"W":20,"F":29,"T":42}]},
              {"L":200,"P":[{"W":20,"F":3,"T":15},{"W":20,"F":8,"T":22},{"W":20,"F":14,"T":28},{"W":20,"F":21,"T":36},{"W":20,"F":31,"T":45}]},
              {"L":400,"P":[{"W":20,"F":3,"T":17},{"W":20,"F":10,"T":25},{"W":20,"F":16,"T":32},{"W":20,"F":24,"T":40},{"W":20,"F":35,"T":50}]},
              {"L":1500,"P":[{"W":20,"F":3,"T":19},{"W":20,"F":11,"T":28},{"W":20,"F":17,"T":35},{"W":20,"F":26,"T":44},{"W":20,"F":38,"T":55}]},
              {"L":5000,"P":[{"W":20,"F":4,"T":22},{"W":20,"F":12,"T":32},{"W":20,"F":20,"T":41},{"W":20,"F":31,"T":52},{"W":20,"F":45,"T":65}]}]}
            """;

    /// <summary>
    /// Takes the last entry before the first one whose level is too high. With entries at 30 and
    /// 60, level 45 gets the entry of 30, level 60 gets that of 60, and level 10 gets Presets. An
    /// entry out of order would hide those after it.
    /// </summary>
    internal LeaderboardBotPreset[] PresetsAt(int level) =>
        LevelDependentPresets.TakeWhile(entry => entry.MinPlayerLevel <= level).LastOrDefault()?.Presets ?? Presets;

    static LeaderboardBotPreset[] EquallyLikely(params (float Min, float Max)[] paces) =>
        [.. paces.Select(pace => new LeaderboardBotPreset(20, pace.Min, pace.Max))];

    public sealed class LevelDependentBots
    {
        [ShortKey("L")]
        public int MinPlayerLevel;

        [ShortKey("P"), Replace]
        public LeaderboardBotPreset[] Presets = [new(100, 10, 30)];
    }
}

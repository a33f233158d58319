using Tumbrix.Meta.Leaderboards;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.PiggyRace;

/// <summary>The piggy race: its stages and its prizes. Its dates come from the backend.</summary>
public sealed class PiggyRaceConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsFeatureEnabled;

    [ShortKey("G")]
    public int MinLevelToStart = 50;

    [ShortKey("L"), Replace]
    public LeaderboardBotPreset[] Presets = [new(25, 1, 75), new(25, 75, 125), new(25, 125, 175), new(25, 175, 250)];

    /// <summary>The share of the bowl's diamonds that each place gets, in percent.</summary>
    [ShortKey("O"), Replace]
    public float[] SharePercent = [10, 9, 8, 5, .. Each(5, 3f), .. Each(10, 2, 1.5f, 1), .. Each(11, 0.5f)];

    /// <summary>The cups that each place wins.</summary>
    [ShortKey("P"), Replace]
    public int[] StarsReward = [40, 30, 20, 15, 10, 9, 9, 9, .. Each(5, 8, 7, 6, 5, 4, 3, 2), .. Each(8, 1)];

    /// <summary>An extra prize for the winner, for the second place, and so on. Places beyond the list get none.</summary>
    [ShortKey("_R"), Replace]
    public Currencies<string>[] OtherRewards = [];

    [ShortKey("Y")]
    public int BossPiggyCoinsCount = 50;

    [ShortKey("AC")]
    public int PiggyCoinsForDestroyedBall = 10;

    /// <summary>
    /// The diamonds that a racer adds to the bowl by passing each stage, before any multiplier. The last entry holds for all later stages.
    /// </summary>
    [ShortKey("AD"), Replace]
    public int[] DiamondRewards = [.. Enumerable.Range(1, 40)];

    /// <summary>The piggy coins needed to pass each stage. The last entry holds for all later stages.</summary>
    [ShortKey("AE"), Replace]
    public int[] PiggyCoinsRequired = [.. Each(5, 250, 500, 750, 1000, 1250, 1500, 1750, 2000)];

    [ShortKey("AF")]
    public float CompetitiveRewardModifier = 2;

    /// <summary>The number of diamonds with which the bowl looks full.</summary>
    [ShortKey("AG")]
    public int TotalExpectedDiamondsInBowl = 30000;

    [ShortKey("B"), NotRead]
    public int NumberOfParticipants = 50;

    [ShortKey("C"), NotRead]
    public int EventDayStart = 4;

    [ShortKey("D"), NotRead]
    public int EventHourStart = 5;

    [ShortKey("E"), NotRead]
    public int EventDurationHours = 48;

    [ShortKey("K"), NotRead]
    public float SpawnPiggyBaloon = 15;

    [ShortKey("M"), NotRead]
    public float BallHealth = 3;

    [ShortKey("N"), NotRead]
    public int CoinReward = 15;

    [ShortKey("R"), NotRead]
    public float WaitDropSec = 4;

    [ShortKey("S"), NotRead]
    public bool IsMovedLikeBall = true;

    [ShortKey("U"), NotRead]
    public float ScaleSize = 1.75f;

    [ShortKey("V"), NotRead]
    public float LifeTime = 3;

    [ShortKey("W"), NotRead]
    public float FadeLifetime = 3;

    [ShortKey("X"), NotRead]
    public int PiggyCount = 5;

    [ShortKey("Z"), NotRead]
    public int Minutes = 50;

    [ShortKey("AA"), NotRead]
    public int DropOnGroundCount = 6;

    public override string MinVersion => "3.3.0.0";
    public override string BuiltInJsonText => LocalCopyText;

    static IEnumerable<T> Each<T>(int times, params T[] values) => values.SelectMany(value => Enumerable.Repeat(value, times));
}

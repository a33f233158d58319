namespace Tumbrix.Meta.MapEvent;

/// <summary>How the bots on the map behave.</summary>
public sealed class MapEventBotConfig : RemoteConfigs
{
    /// <summary>How long a bot's budgets of missions and attacks last.</summary>
    [ShortKey("A")]
    public float PeriodDurationHours = 24;

    [ShortKey("B")]
    public MapEventBotAttackTargeting BotAttackTargeting = new();

    /// <summary>When bots attack an absent player, in hours since the start of the absence. Each wave brings at most one attack.</summary>
    [ShortKey("W"), Replace]
    public MapEventBotScheduledWave[] ScheduledWaves = [Wave(2, 4), Wave(4, 8), Wave(8, 12), Wave(12, 16), Wave(16, 24), Wave(24, 48)];

    [ShortKey("D"), Replace]
    public MapEventBotPreset[] BotPresets =
    [
        Preset(count: (1, 2), missions: (10, 15), attacks: (6, 10), onlinePercent: 5),
        Preset(count: (2, 5), missions: (25, 30), attacks: (10, 20), onlinePercent: 10),
        Preset(count: (4, 1000), missions: (50, 70), attacks: (20, 30), onlinePercent: 15),
    ];

    /// <summary>How many times faster the active bots do their missions while the player is in the game.</summary>
    [ShortKey("E")]
    public float OnlineMissionsGrowFactor = 10;

    [ShortKey("F")]
    public float ActiveBotsRatioPercents = 30;

    public override string MinVersion => "3.2.0.0";

    static MapEventBotScheduledWave Wave(float from, float to) => new() { MinHour = from, MaxHour = to };

    static MapEventBotPreset Preset(
        (int Min, int Max) count,
        (int Min, int Max) missions,
        (int Min, int Max) attacks,
        float onlinePercent
    ) =>
        new()
        {
            MinCount = count.Min,
            MaxCount = count.Max,
            MinMissionsPerPeriod = missions.Min,
            MaxMissionsPerPeriod = missions.Max,
            MinAttacksPerPeriod = attacks.Min,
            MaxAttacksPerPeriod = attacks.Max,
            OnlineAttackProbabilityPerStepPercents = onlinePercent,
        };
}

public sealed class MapEventBotScheduledWave
{
    [ShortKey("A")]
    public float MinHour;

    [ShortKey("B")]
    public float MaxHour;
}

/// <summary>A kind of bot, and how many bots of this kind a map has.</summary>
public sealed class MapEventBotPreset
{
    [ShortKey("AC")]
    public int MinCount = 2;

    [ShortKey("AD")]
    public int MaxCount = 8;

    [ShortKey("B")]
    public int MinMissionsPerPeriod;

    [ShortKey("C")]
    public int MaxMissionsPerPeriod;

    [ShortKey("D")]
    public int MinAttacksPerPeriod;

    [ShortKey("E")]
    public int MaxAttacksPerPeriod;

    [ShortKey("F")]
    public float OfflineAttackStepDurationHours = 1;

    [ShortKey("G")]
    public float OnlineAttackStepDurationMinutes = 2;

    [ShortKey("H")]
    public float OnlineAttackProbabilityPerStepPercents = 10;

    [ShortKey("I")]
    public float OfflineAttackProbabilityPerStepPercents = 50;

    [ShortKey("J")]
    public int MinMarchSlotPercentsOfMax = 20;

    [ShortKey("K")]
    public int MaxMarchSlotPercentsOfMax = 80;
}

/// <summary>How bots choose the places that they attack.</summary>
public sealed class MapEventBotAttackTargeting
{
    [ShortKey("A")]
    public float MaxPowerDifferenceOfEnemyPercents = 20;

    [ShortKey("B")]
    public float MinCloseDistance = 40;

    [ShortKey("BB")]
    public float MaxCloseDistance = 150;

    [ShortKey("C")]
    public float PowerDominancePercents = 20;

    [ShortKey("D")]
    public float NeighbourWeight = 25;

    [ShortKey("E")]
    public float CloseDistanceWeight = 75;

    [ShortKey("F")]
    public float NeutralWeight = 50;

    [ShortKey("G")]
    public float PowerDominanceWeight = 25;

    /// <summary>How many of the best outposts a bot considers. It attacks one of them at random.</summary>
    [ShortKey("H")]
    public int AttackRandomPickGroupSize = 3;

    /// <summary>While this percentage of all the bots' march slots is in use, bots attack outposts only in scheduled waves.</summary>
    [ShortKey("I")]
    public float MaxAllowedMarchesPercentsOfAll = 50;

    [ShortKey("J")]
    public float StartAttackDelayPercentsOfStep = 25;

    [ShortKey("L")]
    public float OutpostAreaPercentMultiplier = 1;

    [ShortKey("K")]
    public float GoldenChestWeight = 750;

    [ShortKey("M")]
    public float GoldenChestWithContestantsWeight = 50;
}

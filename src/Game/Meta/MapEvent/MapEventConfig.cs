namespace Tumbrix.Meta.MapEvent;

/// <summary>The territory map: its energy, marches, missions, castles, outposts and chests.</summary>
public sealed class MapEventConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    /// <summary>Not used by the game, because the backend decides when an event begins.</summary>
    [ShortKey("A1"), NotRead]
    public CustomDayOfWeek EventDayStart = CustomDayOfWeek.Thursday;

    [ShortKey("A2"), NotRead]
    public int EventHourStart = 4;

    /// <summary>The game uses this only for a saved event without a valid finish.</summary>
    [ShortKey("A3")]
    public int EventDurationHours = 120;

    [ShortKey("A4")]
    public int LevelToUnlock;

    [ShortKey("A5"), NotRead]
    public int MaxHoursFromStartToJoin = 48;

    [ShortKey("B")]
    public int FullEnergy = 100;

    [ShortKey("C")]
    public float RestoreEnergyPerMinute = 5.15f;

    [ShortKey("D")]
    public int MaxRefillsPerDay = 2;

    [ShortKey("E")]
    public int EnergyPerRefill = 10;

    [ShortKey("F")]
    public int EnergyRefillCost = 50;

    /// <summary>How many refills are free in each event.</summary>
    [ShortKey("F1")]
    public int EnergyFreeRefillCount = 4;

    [ShortKey("G")]
    public int StartMarchSlotCount = 1;

    [ShortKey("H")]
    public int MaxMarchSlotCount = 6;

    [ShortKey("I")]
    public int OutpostMarchEnergyPrice = 10;

    [ShortKey("K")]
    public int ResourcesMarchEnergyPrice = 7;

    /// <summary>
    /// The metal that a resource mission pays, by the generation of the missions. Each generation after the last entry pays
    /// <see cref="ResourcesRewardGrowFactor"/> times as much as the one before.
    /// </summary>
    [ShortKey("L"), Replace]
    public int[] ResourcesReward = [50, 100, 150, 200, 250];

    [ShortKey("L1")]
    public float ResourcesRewardGrowFactor = 1.15f;

    [ShortKey("M")]
    public int BattleMarchEnergyPrice = 5;

    [ShortKey("N"), Replace]
    public int[] BattleReward = [50, 100, 150, 200, 250];

    [ShortKey("N1")]
    public float BattleRewardGrowFactor = 1.15f;

    [ShortKey("O"), Replace]
    public MissionGenerationPreset[] MissionGenerations =
    [
        Pack(0, 0, 2),
        Pack(0, 20, 3),
        Pack(10, 20, 4),
        Pack(10, 35, 5),
        Pack(10, 50, 7),
    ];

    [ShortKey("Q")]
    public int RefreshMissionsEachSeconds = 1800;

    [ShortKey("R")]
    public int MissionsRefreshStartCost = 50;

    [ShortKey("S")]
    public float MissionsRefreshCostMultiplier = 2;

    [ShortKey("T")]
    public int MissionsRefreshMaxMultiplyCount = 7;

    [ShortKey("U")]
    public bool FirstMissionsRefreshIsFree = true;

    [ShortKey("V")]
    public string MapViewName = "GlobalMap";

    [ShortKey("W")]
    public bool HasFreeExtraMarch = true;

    [ShortKey("X"), Replace]
    public int[] ExtraMarchPrice = [100, 200, 400, 600];

    [ShortKey("Y")]
    public int MaxOutpostIndicatorsCount = 1;

    /// <summary>The metal that an upgrade costs, by the level that it leads to.</summary>
    [ShortKey("Z"), Replace]
    public int[] CastleUpgradePrices = [0, 120, 180, 240, 380, 500];

    [ShortKey("AA"), Replace]
    public int[] CastleUpgradePowers = [500, 1000, 2000, 2500, 3500, 5000];

    [ShortKey("AB")]
    public float CastleUpgradePriceGrowFactor = 1.1f;

    [ShortKey("AC")]
    public float CastleUpgradePowerGrowFactor = 1.2f;

    [ShortKey("AD"), Replace]
    public MapDistanceToDuration[] DistanceToDurationPairs =
    [
        Way(10, 60),
        Way(20, 120),
        Way(40, 240),
        Way(60, 480),
        Way(80, 960),
        Way(100, 1560),
    ];

    /// <summary>The metal that is offered after a lost battle is the battle's reward times this factor.</summary>
    [ShortKey("AE")]
    public float BonusMetalMultiplier = 1;

    [ShortKey("AG"), Replace]
    public MarchDurationToCost[] MarchDurationToSpeedUpCostPairs =
    [
        Cost(300, 50),
        Cost(600, 100),
        Cost(1200, 150),
        Cost(2400, 200),
        Cost(3600, 250),
        Cost(5400, 300),
        Cost(7200, 350),
        Cost(10800, 400),
        Cost(48000, 450),
    ];

    [ShortKey("AF"), Replace]
    public NeutralOutpostSetup[] NeutralOutpostsPower = [new() { OutpostId = 1, Power = 333 }, new() { OutpostId = 2, Power = 298 }];

    [ShortKey("AI")]
    public GoldenChestSetup GoldenChest = new();

    [ShortKey("AK")]
    public MineOutpostSetup DiamondOutpostsSetup = new();

    [ShortKey("AL")]
    public MineOutpostSetup MetalOutpostsSetup = new();

    [ShortKey("AM"), NotRead]
    public bool CanJoinServer;

    public override string MinVersion => "3.2.0.0";

    static MissionGenerationPreset Pack(float from, float to, int count) =>
        new()
        {
            ResourceToBattleMissionsRandomFrom = from,
            ResourceToBattleMissionsRandomTo = to,
            MissionsCount = count,
        };

    static MapDistanceToDuration Way(float cells, float seconds) => new() { DistanceCells = cells, DurationSeconds = seconds };

    static MarchDurationToCost Cost(float seconds, int diamonds) => new() { MarchTimeLeftSeconds = seconds, CostDiamonds = diamonds };
}

using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent;

/// <summary>A pack of missions: how many the map holds, how near they lie, and what percentage of them are resource missions.</summary>
public sealed class MissionGenerationPreset
{
    [ShortKey("A")]
    public float ResourceToBattleMissionsRandomFrom = 1;

    [ShortKey("C")]
    public float ResourceToBattleMissionsRandomTo = 1;

    /// <summary>How many of the free places nearest to the castle are considered for new missions.</summary>
    [ShortKey("B")]
    public int MissionPickGroupSize = 20;

    [ShortKey("D")]
    public int MissionsCount = 5;
}

public sealed class MapDistanceToDuration
{
    [ShortKey("A")]
    public float DistanceCells;

    [ShortKey("B")]
    public float DurationSeconds;
}

public sealed class MarchDurationToCost
{
    [ShortKey("A")]
    public float MarchTimeLeftSeconds;

    [ShortKey("B")]
    public int CostDiamonds;
}

/// <summary>The kind of an outpost, and its defence while nobody has taken it.</summary>
public sealed class NeutralOutpostSetup
{
    [ShortKey("A")]
    public int OutpostId;

    [ShortKey("B")]
    public int Power;

    [ShortKey("C")]
    public OutpostType Type;
}

public sealed class MineOutpostSetup
{
    [ShortKey("A")]
    public float RespawnCooldownHours = 8;

    /// <summary>The diamonds that a diamond mine pays. A metal mine pays this many times the reward of a resource mission.</summary>
    [ShortKey("B")]
    public float RewardAmount = 40;
}

public sealed class GoldenChestSetup
{
    [ShortKey("A")]
    public bool IsEnabled;

    [ShortKey("B")]
    public float RespawnCooldownHours = 4;

    [ShortKey("C")]
    public int ChestsCountPerRespawn = 3;

    [ShortKey("D")]
    public int ChestsCountPerMissionRefresh = 1;

    [ShortKey("E")]
    public float InvisibilityForBotsDurationMinutesMin = 3;

    [ShortKey("F")]
    public float InvisibilityForBotsDurationMinutesMax = 15;

    [ShortKey("G")]
    public Reward RewardType;

    /// <summary>The diamonds in a chest. A chest with metal pays this many times the reward of a resource mission.</summary>
    [ShortKey("H")]
    public float RewardAmount = 5;

    [ShortKey("I")]
    public int EnergyPrice = 7;

    /// <summary>Replaces <see cref="RewardAmount"/> for metal if another player has reached the chest first.</summary>
    [ShortKey("J")]
    public float RewardAmountFail = 0.5f;

    [ShortKey("K")]
    public int MinBotMatchesCount = 1;

    [ShortKey("L")]
    public int MaxBotMatchesCount = 4;

    public enum Reward
    {
        Metals = 0,
        Diamonds = 1,
    }
}

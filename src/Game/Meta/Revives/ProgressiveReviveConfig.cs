using Tumbrix.Gameplay.Drops;

namespace Tumbrix.Meta.Revives;

/// <summary>When a revive is offered, what it costs and what comes with it.</summary>
public sealed class ProgressiveReviveConfig : RemoteConfigs
{
    /// <summary>Below this level, only one paid revive is offered.</summary>
    [ShortKey("B")]
    public int LevelToUnlock = 2;

    /// <summary>
    /// Diamonds for the first paid revive. Each further revive costs <see cref="CostMultiplier"/> times as much, up to a limit.
    /// </summary>
    [ShortKey("C")]
    public int StartCost = 25;

    [ShortKey("D")]
    public int CostMultiplier = 2;

    [ShortKey("E")]
    public int MaxMultiplyCount = 12;

    [ShortKey("F")]
    public bool IsRVTimerEnabled;

    /// <summary>The daily limit on revives that are paid for with a video or a ticket; 0 for no limit.</summary>
    [ShortKey("G")]
    public int LimitRVCount;

    [ShortKey("H")]
    public int LimitRVAfterLevel = 50;

    [ShortKey("I")]
    public int FreeReviveUntilLevel = 2;

    [ShortKey("J")]
    public int FreeReviveCount = 1;

    /// <summary>Seconds during which the revived cannons can't be hit.</summary>
    [ShortKey("K")]
    public float GhostDuration = 5;

    [ShortKey("L")]
    public ReviveRewards[] ReviveRewards = [];

    public override string MinVersion => "3.9.0.0";

    /// <summary>The bonuses of the next revive, after this many revives in the same try.</summary>
    public IReadOnlyList<DropData> RewardsAfter(int revives) =>
        ReviveRewards.LastOrDefault(row => row.FromRevive <= revives)?.Rewards ?? [];
}

/// <summary>What comes with a revive after at least <see cref="FromRevive"/> revives in the same try.</summary>
public sealed class ReviveRewards
{
    [ShortKey("A")]
    public int FromRevive;

    [ShortKey("B")]
    public DropData[] Rewards = [];
}

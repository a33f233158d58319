using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Modes.Bosses;

/// <summary>How each boss fights, by level.</summary>
public sealed class BossReworkedConfig : RemoteConfigs
{
    [ShortKey("B"), Replace]
    public BossLevelGroupConfig[]? BossEightLevelGroups;

    [ShortKey("C"), Replace]
    public BossLevelGroupConfig[]? BossFloatLevelGroups;

    [ShortKey("D"), Replace]
    public BossLevelGroupConfig[]? BossRollLevelGroups;

    readonly HashSet<BallType> warnedFallbacks = [];
    BossReworkedConfig? builtInConfig;

    public override string MinVersion => "4.4.0.0";

    /// <summary>Returns the configuration of the first group that includes the level, or of the last group if none does.</summary>
    public BossConfig GetBossConfig(BallType boss, int level)
    {
        var groups = GroupsOf(boss) is [_, ..] own ? own : BuiltInGroupsOf(boss);
        var group = Array.Find(groups, group => group.MinLevel <= level && level <= group.MaxLevel) ?? groups.LastOrDefault();
        return group?.Config ?? new();
    }

    BossLevelGroupConfig[]? GroupsOf(BallType boss) =>
        boss switch
        {
            BallType.BossEight => BossEightLevelGroups,
            BallType.BossFloat => BossFloatLevelGroups,
            _ => BossRollLevelGroups,
        };

    BossLevelGroupConfig[] BuiltInGroupsOf(BallType boss)
    {
        if (warnedFallbacks.Add(boss))
            Log.Warning($"[BossReworkedConfig] {boss} level groups are missing or empty, falling back to the built-in config.");
        builtInConfig ??= ContentData.Find<BossReworkedConfig>($"Configs/{nameof(BossReworkedConfig)}");
        return builtInConfig?.GroupsOf(boss) ?? [];
    }
}

/// <summary>A boss's configuration for a range of levels, both ends included.</summary>
public sealed class BossLevelGroupConfig
{
    [ShortKey("A")]
    public int MinLevel;

    [ShortKey("B")]
    public int MaxLevel;

    [ShortKey("C")]
    public BossConfig? Config;
}

/// <summary>A boss's health, the rhythm of its throws, and its two rages.</summary>
public sealed class BossConfig
{
    [ShortKey("A")]
    public float HealthMultiplier = 1;

    /// <summary>Seconds from the end of the entrance to the first throw.</summary>
    [ShortKey("B")]
    public string? FirstAttackDelayFormula;

    [ShortKey("C")]
    public string? AttackCooldownFormula;

    /// <summary>The usual throws pause while more small balls than this are on the field. A larger ball counts as several.</summary>
    [ShortKey("D")]
    public string? TotalBallSizeOnScreenFormula;

    [ShortKey("E")]
    public BossSecondPhaseConfig FirstPhase = new();

    [ShortKey("F")]
    public BossSecondPhaseConfig SecondPhase = new();
}

/// <summary>One rage: a burst of balls, and a new rhythm of throws.</summary>
public sealed class BossSecondPhaseConfig
{
    [ShortKey("A")]
    public bool IsEnabled;

    /// <summary>The rage can begin once the boss has no more than this percentage of its health left.</summary>
    [ShortKey("B")]
    public float HealthPercent;

    [ShortKey("C")]
    public string? FirstAttackDelayFormula;

    [ShortKey("D")]
    public string? AttackCooldownFormula;

    [ShortKey("E")]
    public string? TotalBallSizeOnScreenFormula;

    [ShortKey("F")]
    public BossSecondPhaseBurstConfig BallBurst = new();

    [ShortKey("G")]
    public float MoveSpeedMutiplier = 1;
}

/// <summary>The balls with which a rage begins.</summary>
public sealed class BossSecondPhaseBurstConfig
{
    /// <summary>Seconds of charging before the burst.</summary>
    [ShortKey("B")]
    public float Delay = 0.5f;

    [ShortKey("C")]
    public float Cooldown = 0.1f;

    [ShortKey("D")]
    public int Count = 2;

    [ShortKey("E")]
    public string BallValueFormula = "{lvl}";

    /// <summary>Whether balls of the burst are left out while the field is full.</summary>
    [ShortKey("F")]
    public bool AffectedByCapacity;

    [ShortKey("G")]
    public int BallLevel;
}

namespace Tumbrix.Gameplay.Modes.Bridge;

/// <summary>When repair kits drop, and from which balls.</summary>
public sealed class BridgeRepairKitDropLevelConfig
{
    [ShortKey("A")]
    public BridgeRepairKitDropTargetCategory TargetCategories;

    [ShortKey("B")]
    public BridgeRepairKitDropRangeConfig?[]? Ranges = [];

    internal BridgeRepairKitDropRangeConfig? ResolveRange(int levelNumber) =>
        Ranges?.FirstOrDefault(range => range?.FromLevel <= levelNumber && (range.ToLevel <= 0 || range.ToLevel >= levelNumber));
}

public sealed class BridgeRepairKitDropRangeConfig
{
    [ShortKey("A")]
    public int FromLevel;

    /// <summary>0 for a range without an end.</summary>
    [ShortKey("B")]
    public int ToLevel;

    /// <summary>The share of the level that passes between two kits. Values up to 1 are fractions, larger ones percentages.</summary>
    [ShortKey("C")]
    public float DropCooldownPercent;
}

[Flags]
public enum BridgeRepairKitDropTargetCategory
{
    None = 0,

    /// <summary>The balls that the level sends in, a boss, and the balls that a boss throws.</summary>
    PresetTargets = 1,
    SplitTargets = 2,

    /// <summary>The balls that a dragon spits.</summary>
    BulletTargets = 4,
}

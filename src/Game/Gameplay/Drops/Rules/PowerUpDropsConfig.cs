using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Drops.Rules;

/// <summary>What drops besides a level's coins, and how often.</summary>
public sealed class PowerUpDropsConfig : RemoteConfigs
{
    /// <summary>The chance that a ball of the smallest size drops a diamond.</summary>
    [ShortKey("A")]
    public float DiamondDropFromBallChancePercent;

    /// <summary>The formula for the usual number of diamonds in a diamond power-up.</summary>
    [ShortKey("B")]
    public string DiamondsAmountFormula = "";

    /// <summary>How many of each power-up the <see cref="PowerUpBag"/> holds.</summary>
    [ShortKey("C"), Replace]
    public Dictionary<PowerUpType, int> DropConfigs = [];

    [ShortKey("D")]
    public float GhostPowerUpDuration;

    /// <summary>About how many separate coins a coin power-up drops, whatever they are worth.</summary>
    [ShortKey("F")]
    public int TargetCoinsQuantity;

    [ShortKey("M"), NotRead]
    public float CoinMultiplier;

    /// <summary>When cups, stars and map metal drop.</summary>
    [ShortKey("P"), Replace]
    public Dictionary<InventoryType, LevelProgressDrop> ProgressDropConfigs = [];

    /// <summary>A key may combine several level types; the first entry that fits is used.</summary>
    [ShortKey("H"), Replace]
    public Dictionary<LevelType, BridgeRepairKitDropLevelConfig> BridgeRepairKitDropConfigs = [];

    internal float[] GetProgressSteps(InventoryType kind, bool isBossLevel) =>
        !ProgressDropConfigs.TryGetValue(kind, out var steps) ? []
        : isBossLevel ? steps.BossLevelDropProgress
        : steps.UsualLevelDropProgress;
}

/// <summary>The level's progress at each drop, from 0 to 1, in ascending order.</summary>
public sealed class LevelProgressDrop
{
    [ShortKey("U")]
    public float[] UsualLevelDropProgress = [];

    [ShortKey("B")]
    public float[] BossLevelDropProgress = [];
}

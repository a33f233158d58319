using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Modes.Bridge;

/// <summary>The bridge as an item that the player upgrades.</summary>
public sealed class BridgeDefenceConfig : ADefenceConfig
{
    [ShortKey("A")]
    public bool IsDefenceEnabled;

    [ShortKey("B")]
    public Currencies<string>[] UpgradePrices = [];

    [ShortKey("C")]
    public int OrderToDisplay;

    [ShortKey("D")]
    public int LevelToUnlock;

    [ShortKey("E")]
    public float StartStat;

    [ShortKey("F")]
    public float UpgradeStat = 1;

    [ShortKey("G")]
    public string iconName = "defence_bridge";

    [ShortKey("H")]
    public string HealthFormula = "{fs}*100";

    /// <summary>The share of the bridge's health that a repair kit restores.</summary>
    [ShortKey("I")]
    public float HealthRestorePercent = 1;

    /// <summary>When the game upgrades the bridge by itself, one of these values is added to the suggested power level.</summary>
    [ShortKey("J")]
    public LevelAdjustStep[] InitialLevelAdjustSteps = [];

    [ShortKey("K")]
    public int DontShowUpgradeBeforeLevel = 4;

    public override bool IsEnabled => IsDefenceEnabled;
    public override int Id => BridgeDefenceItem.Id;
    public override string IconName => iconName;
    public override Currencies<string>[] Prices => UpgradePrices;
    public override int DisplayOrder => OrderToDisplay;
    public override int UserLevelToUnlock => LevelToUnlock;
    public override float StartStatValue => StartStat;
    public override float UpgradeStatMultiplier => UpgradeStat;
    public override string MinVersion => "4.0.0.0";

    /// <summary>The hit points of a share of the bridge; 1 is the whole bridge.</summary>
    internal double HealthOf(float share) => Math.Max(1, share * HealthFormula.ComputeForItem(this));

    /// <summary>The value of the first step whose range holds the level. If there is none, the last step counts.</summary>
    internal int AdjustmentAt(int level) =>
        (
            Array.Find(InitialLevelAdjustSteps, step => step.MinLevel <= level && level <= step.MaxLevel)
            ?? InitialLevelAdjustSteps.LastOrDefault()
        )?.Value
        ?? 0;

    public sealed class LevelAdjustStep
    {
        public int MinLevel;
        public int MaxLevel;
        public int Value;
    }
}

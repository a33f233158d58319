using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Meta.Upgrades.Screens;

namespace Tumbrix.Meta.Items.Screens.Previews;

/// <summary>The figures of the bridge.</summary>
public sealed class DefencesUpgradeStatUpdater : ItemUpgradeStatUpdaterBase
{
    public override ItemType Kind => ItemType.Defence;

    /// <summary>The health that the last power level added, as a text.</summary>
    public string GetBridgeHpDelta(AItemConfig? config)
    {
        if (config is not BridgeDefenceConfig bridge)
            return StatText.Of(0);
        float before = StatWriter.At(FormulaCalculator, -1, () => HealthOf(bridge, share: 1));
        return StatText.Of(StatText.Gain(before, (float)HealthOf(bridge, share: 1)));
    }

    protected override void Describe(StatWriter stats)
    {
        if (stats.Item.BaseConfig is not BridgeDefenceConfig bridge)
            return;
        stats.Gain(ItemLevelUpgradeStatType.Health, () => HealthOf(bridge, share: 1));
        stats.Gain(ItemLevelUpgradeStatType.HealthRestore, () => HealthOf(bridge, bridge.HealthRestorePercent));
    }

    static double HealthOf(BridgeDefenceConfig bridge, float share) => Math.Max(1, share * bridge.HealthFormula.ComputeForItem(bridge));
}

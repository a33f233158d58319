/*
 * Lists a bridge's whole health, which is a share of 1, and the share that HealthRestorePercent
 * gives back; a config of any other type adds nothing.
 */
using Tumbrix.Gameplay.Modes.Bridge;

namespace Tumbrix.Meta.Items.Screens.Previews;

/// <summary>Works out the health figures of the bridge.</summary>
public sealed class DefencesUpgradeStatUpdater : ItemUpgradeStatUpdaterBase
{
    protected override void Describe(StatWriter stats)
    {
        if (stats.Item.BaseConfig is not BridgeDefenceConfig bridge)
            return;
        stats.Gain(ItemLevelUpgradeStatType.Health, () => bridge.HealthOf(share: 1));
        stats.Gain(ItemLevelUpgradeStatType.HealthRestore, () => bridge.HealthOf(bridge.HealthRestorePercent));
    }
}

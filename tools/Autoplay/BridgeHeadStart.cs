/*
 * Reads a power for the level from a fixed curve and saves it as an upgrade, unless the bridge's
 * config is missing, disabled or begins at a later level.
 */
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Autoplay;

/// <summary>Sets the bridge's power to fit the level that the player has reached.</summary>
sealed class BridgeHeadStart : IHeadStart
{
    static readonly Curve powerByLevel = Curve.Linear(
        (0, 9),
        (50, 20),
        (100, 34),
        (150, 52),
        (200, 75),
        (250, 102),
        (300, 132),
        (1000, 419)
    );

    public void Give(PlayerDataManager save, int level)
    {
        if (
            RemoteConfigs.GetItemOrDefault<BridgeDefenceConfig>() is not { IsEnabled: true } bridge
            || level < bridge.DontShowUpgradeBeforeLevel
        )
            return;
        // Level 75 lies halfway between 20 and 34, so it gets 27.
        save.Get<UpgradeData>().Set(UpgradeType.DefenceBridgePower, Mathf.RoundToInt(powerByLevel.At(level)));
        save.Save<UpgradeData>();
    }
}

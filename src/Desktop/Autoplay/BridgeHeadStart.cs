using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Desktop.Autoplay;

/// <summary>The power of the bridge of a player who upgrades it before the levels that are played on it.</summary>
sealed class BridgeHeadStart : IHeadStart
{
    public void Give(PlayerDataManager save, int level)
    {
        if (
            RemoteConfigs.GetItemOrDefault<BridgeDefenceConfig>() is not { IsEnabled: true } bridge
            || level < bridge.DontShowUpgradeBeforeLevel
        )
            return;
        save.Get<UpgradeData>().Set(UpgradeType.DefenceBridgePower, PowerHeadStart.PowerAt(level));
        save.Save<UpgradeData>();
    }
}

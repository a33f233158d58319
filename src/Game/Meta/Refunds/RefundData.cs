namespace Tumbrix.Meta.Refunds;

/// <summary>Which refunds were paid, and which are owed.</summary>
public sealed class RefundData : ISavedRecord
{
    public bool RefundBackgrounds;
    public bool RefundSkins;
    public bool RefundIdleUpgrade;
    public bool RefundSkinsV2;

    /// <summary>The coins that are paid back if the bridge defence is switched off.</summary>
    public SuperNumber BridgeDefencePotentialRefund;

    /// <summary>How often coins were paid back because the bridge defence was switched off.</summary>
    public int BridgeRefundCount;
    public bool PendingLevelUpgradeRefund;
    public SuperNumber PendingLevelUpgradeReward;

    /// <summary>The number of refunds for upgrade levels above the limit, paid or owed.</summary>
    public int LevelRefundCount;
}

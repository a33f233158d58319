namespace Tumbrix.Meta.Refunds;

/// <summary>Which refunds were paid, and which are owed.</summary>
public sealed class RefundData : ISavedRecord
{
    public bool RefundBackgrounds;
    public bool RefundSkins;
    public bool RefundIdleUpgrade;
    public bool RefundSkinsV2;

    /// <summary>The coins spent on the bridge defence and not paid back yet.</summary>
    public SuperNumber BridgeDefencePotentialRefund;

    /// <summary>How often the coins spent on the bridge were paid back.</summary>
    public int BridgeRefundCount;
    public bool PendingLevelUpgradeRefund;
    public SuperNumber PendingLevelUpgradeReward;

    /// <summary>How often levels above a new limit were taken away.</summary>
    public int LevelRefundCount;
}

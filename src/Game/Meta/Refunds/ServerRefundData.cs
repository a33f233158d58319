namespace Tumbrix.Meta.Refunds;

/// <summary>The refunds that the account has received or can still receive.</summary>
sealed class ServerRefundData : ServerData<ServerRefundData, RefundData>
{
    public bool RefundBackgrounds { get; set; }
    public bool RefundSkins { get; set; }
    public bool RefundSkinsV2 { get; set; }
    public bool RefundIdleUpgrade { get; set; }
    public SuperNumber BridgeDefencePotentialRefund { get; set; }
    public int BridgeRefundCount { get; set; }
    public bool PendingLevelUpgradeRefund { get; set; }
    public SuperNumber PendingLevelUpgradeReward { get; set; }
    public int LevelRefundCount { get; set; }

    protected override void Merge(RefundData local, ServerRefundData cloud, bool isMergeAccounts)
    {
        local.RefundBackgrounds |= cloud.RefundBackgrounds;
        local.RefundSkins |= cloud.RefundSkins;
        local.RefundSkinsV2 |= cloud.RefundSkinsV2;
        local.RefundIdleUpgrade |= cloud.RefundIdleUpgrade;
        if (isMergeAccounts)
        {
            KeepLarger(ref local.BridgeDefencePotentialRefund, cloud.BridgeDefencePotentialRefund);
            KeepLarger(ref local.BridgeRefundCount, cloud.BridgeRefundCount);
            KeepLarger(ref local.LevelRefundCount, cloud.LevelRefundCount);
            return;
        }

        (local.BridgeRefundCount, local.BridgeDefencePotentialRefund) = Further(
            (local.BridgeRefundCount, local.BridgeDefencePotentialRefund),
            (cloud.BridgeRefundCount, cloud.BridgeDefencePotentialRefund)
        );
        // A count of 0 doesn't tell whether a refund was claimed, so the local refund stays.
        if (cloud.LevelRefundCount == 0)
            return;
        // With equal counts, a claimed refund takes precedence over one that is still owed.
        (local.LevelRefundCount, bool isClaimed, local.PendingLevelUpgradeReward) = Further(
            (local.LevelRefundCount, !local.PendingLevelUpgradeRefund, local.PendingLevelUpgradeReward),
            (cloud.LevelRefundCount, !cloud.PendingLevelUpgradeRefund, cloud.PendingLevelUpgradeReward)
        );
        local.PendingLevelUpgradeRefund = !isClaimed;
    }
}

namespace Tumbrix.Meta.Refunds;

/// <summary>The refunds paid on any device, and the coins spent on the bridge.</summary>
sealed class ServerRefundData : ServerData<ServerRefundData, RefundData>
{
    public bool RefundBackgrounds { get; set; }
    public bool RefundSkins { get; set; }
    public bool RefundSkinsV2 { get; set; }
    public bool RefundIdleUpgrade { get; set; }
    public SuperNumber BridgeDefencePotentialRefund { get; set; }

    protected override void CopyFrom(RefundData local)
    {
        RefundBackgrounds = local.RefundBackgrounds;
        RefundSkins = local.RefundSkins;
        RefundSkinsV2 = local.RefundSkinsV2;
        RefundIdleUpgrade = local.RefundIdleUpgrade;
        BridgeDefencePotentialRefund = local.BridgeDefencePotentialRefund;
    }

    protected override void Merge(RefundData local, ServerRefundData cloud, bool isMergeAccounts)
    {
        local.RefundBackgrounds |= cloud.RefundBackgrounds;
        local.RefundSkins |= cloud.RefundSkins;
        local.RefundSkinsV2 |= cloud.RefundSkinsV2;
        local.RefundIdleUpgrade |= cloud.RefundIdleUpgrade;
        KeepLarger(ref local.BridgeDefencePotentialRefund, cloud.BridgeDefencePotentialRefund);
    }
}

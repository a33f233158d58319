namespace Tumbrix.Meta.Store;

/// <summary>When the game first ran with the purchase bonus switched on. A merge keeps the earlier time.</summary>
sealed class ServerStorePurchaseBonusData : ServerData<ServerStorePurchaseBonusData, StorePurchaseBonusData>
{
    public double FirstBonusSeenTimestamp { get; set; }

    protected override void Merge(StorePurchaseBonusData local, ServerStorePurchaseBonusData cloud, bool isMergeAccounts)
    {
        if (
            cloud.FirstBonusSeenTimestamp > 0
            && (local.FirstBonusSeenTimestamp == 0 || cloud.FirstBonusSeenTimestamp < local.FirstBonusSeenTimestamp)
        )
            local.FirstBonusSeenTimestamp = cloud.FirstBonusSeenTimestamp;
    }
}

namespace Tumbrix.Meta.Purchases;

/// <summary>Everything that was bought on any device.</summary>
sealed class ServerPurchaseData : ServerData<ServerPurchaseData, PurchaseData>
{
    public bool ExtraCannonEveryLevel { get; set; }
    public bool BoughtAnyProductWhileNoAdsAfterAnyPurchaseWasActive { get; set; }
    public List<PurchasedProductInfo> ChargedProducts { get; set; } = [];

    protected override void Merge(PurchaseData local, ServerPurchaseData cloud, bool isMergeAccounts)
    {
        local.ExtraCannonEveryLevel |= cloud.ExtraCannonEveryLevel;
        local.BoughtAnyProductWhileNoAdsAfterAnyPurchaseWasActive |= cloud.BoughtAnyProductWhileNoAdsAfterAnyPurchaseWasActive;
        AddMissing(local.ChargedProducts, cloud.ChargedProducts);
    }
}

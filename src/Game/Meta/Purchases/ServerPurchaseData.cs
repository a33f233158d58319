namespace Tumbrix.Meta.Purchases;

/// <summary>The cloud's copy of <see cref="PurchaseData"/>. A purchase on one device counts on all devices.</summary>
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

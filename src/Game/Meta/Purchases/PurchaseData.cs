namespace Tumbrix.Meta.Purchases;

/// <summary>What the player has bought.</summary>
public sealed class PurchaseData : ISavedRecord
{
    public bool ExtraCannonEveryLevel;
    public bool BoughtAnyProductWhileNoAdsAfterAnyPurchaseWasActive;
    public List<PurchasedProductInfo> PendingProducts = [];
    public List<PurchasedProductInfo> ChargedProducts = [];
}

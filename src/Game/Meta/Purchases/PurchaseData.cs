/*
 * Keeps the saved purchase history that PurchaseManager writes and ServerPurchaseData merges with
 * the cloud's copy.
 */
namespace Tumbrix.Meta.Purchases;

public sealed class PurchaseData : ISavedRecord
{
    public bool ExtraCannonEveryLevel;
    public bool BoughtAnyProductWhileNoAdsAfterAnyPurchaseWasActive;
    public List<PurchasedProductInfo> PendingProducts = [];
    public List<PurchasedProductInfo> ChargedProducts = [];
}

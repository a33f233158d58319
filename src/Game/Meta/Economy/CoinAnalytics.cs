/*
 * Fills in the fields of an item report that are the same for every coin movement.
 */
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Economy;

/// <summary>Reports coins that the wallet does not report by itself.</summary>
static class CoinAnalytics
{
    /// <summary>
    /// The balance is passed on as given. The economy conversion passes the one after the change:
    /// 500 lowered to 200 reports 300.
    /// </summary>
    public static void SendCoinTransaction(
        this AnalyticsManager analytics,
        TransactionType direction,
        SuperNumber amount,
        SuperNumber balance,
        ItemPlacement placement
    ) =>
        analytics.SendItemTransaction(
            direction,
            amount,
            balance,
            AnalyticsItemType.soft_currency,
            InventoryType.Coin,
            placement,
            AnalyticsManager.Currency.Coin,
            subPlacement: ItemSubPlacement.none
        );
}

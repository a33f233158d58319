/*
 * Turns a bought product's id into goods. Grant offers the id to the timed offers first, and if
 * they don't claim it, HandOver tries the other kinds in turn, with the endless events last.
 * Whatever the outcome, Grant compares the wallet with its earlier copy and notes each gain in
 * wallet.Paid under the transaction's id.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Meta.Offers;
using Tumbrix.Meta.Offers.Endless;
using Tumbrix.Meta.Offers.Underpowered;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Purchases;

/// <summary>Gives the player what a product stands for. It is safe to grant a permanent product more than once.</summary>
sealed class ProductGrants
{
    const int BurstIcons = 30;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly BurstEffectManager burstEffectManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly DiamondPacksManager diamondPacksManager = null!;

    [Inject]
    readonly TimedOffersQueueManager timedOffersQueueManager = null!;

    [Inject]
    readonly UnderpoweredOffersManager underpoweredOffersManager = null!;

    [Inject]
    readonly EndlessIapEventsManager endlessIapEventsManager = null!;

    /// <summary>Returns false if the game doesn't know what the product stands for.</summary>
    public bool Grant(ProductReceivedInfo product, ItemPlacement placement)
    {
        var wallet = playerDataManager.Get<InventorySuperData>();
        // This must be a copy, because the wallet itself changes while the goods are handed over.
        var before = new Dictionary<InventoryType, SuperNumber>(wallet);
        // The scope is keyed by the transaction and stays open until the method returns, after the
        // finally block too.
        using var once = inventoryManager.Once($"{product.TransactionID}");
        try
        {
            if (timedOffersQueueManager.ClaimOfferProduct(product.ProductId) || HandOver(product.ProductId, placement))
                return true;
            Log.Error($"No data for purchase product: {product.ProductId}");
            return false;
        }
        finally
        {
            // Runs even if a grant throws halfway, so goods already given are still noted.
            // Diamonds that go from 120 to 620 are noted as 500; balances that fell or stayed the
            // same are left out.
            foreach (var (type, balance) in wallet)
                if ((balance - before.GetValueOrDefault(type)).Settled() is { Value: > 0 } gain)
                    wallet.Paid.Add(new(product.TransactionID, type, gain));
        }
    }

    /// <summary>
    /// The first match wins, and only an id that matches no branch reaches the endless events,
    /// whose answer then decides the result.
    /// </summary>
    bool HandOver(string productId, ItemPlacement placement)
    {
        if (productId == ProductIds.ExtraCannonId)
            GrantExtraCannon();
        else if (ProductIds.DiamondPackIds.Contains(productId))
        {
            Burst(InventoryType.Diamond);
            diamondPacksManager.PurchasePack(productId, placement);
        }
        else if (remoteConfigsManager.VuvarurConfig.TicketsOf(productId) is { } tickets)
        {
            Burst(InventoryType.Vuvarur);
            inventoryManager.Add(InventoryType.Vuvarur, tickets, placement);
        }
        else if (productId == ProductIds.UnderpoweredOfferId)
            underpoweredOffersManager.ClaimOfferProduct();
        else if (remoteConfigsManager.PurchaseConfig.NoAdsBundles?.Contains(productId) == true)
            GrantNoAds();
        // The subscription gives nothing here: its presents come day by day.
        else if (productId != ProductIds.SubscriptionWeekProductId)
            return endlessIapEventsManager.ClaimReward(productId);
        // The subscription also ends here, so it counts as known and Grant logs no error for it.
        return true;
    }

    void GrantExtraCannon()
    {
        // Owning the cannon and having it switched on are kept in two records. Both are saved
        // before the signal, so listeners read the new state, and a repeated grant only sets the
        // same values.
        playerDataManager.Get<PurchaseData>().ExtraCannonEveryLevel = true;
        playerDataManager.Save<PurchaseData>();
        playerDataManager.Get<SettingsData>().Set(SettingsType.ExtraCannonOnLevelStart, true);
        playerDataManager.Save<SettingsData>();
        signalHub.Get<OnExtraCannonBoughtSignal>().Dispatch();
    }

    void GrantNoAds()
    {
        Log.Info("[NoAdsButton] No ads purchased!");
        // Premium is enabled before the signal, so that listeners find it already on.
        TamsekKelto.EnablePremium();
        signalHub.Get<NoAdsBoughtSignal>().Dispatch();
    }

    /// <summary>If the animation fails, the player must still get the goods.</summary>
    void Burst(InventoryType type) => Guard.Run(() => burstEffectManager.DoBurstEffect(default, BurstIcons, type));
}

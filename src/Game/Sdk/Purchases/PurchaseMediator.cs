namespace Tumbrix.Sdk.Purchases;

/// <summary>Stands between the storefront and the game's listeners and sees to it that a paid purchase is granted exactly once.</summary>
sealed class PurchaseMediator
{
    /// <summary>
    /// Holds the transaction that is being granted. The commit that saves the grant saves this mark too, so a crash before
    /// the store has heard of it can't grant the purchase a second time.
    /// </summary>
    const string GrantedKey = "TAMSEK_GRANTED_TRANSACTION";

    readonly IStorefront storefront;
    readonly List<IIAPListener> listeners = [];
    bool isCheckingOut;

    public PurchaseMediator(IStorefront storefront)
    {
        this.storefront = storefront;
        if (Preferences.Get(GrantedKey) is { Length: > 0 } granted)
            storefront.Finish(granted);
        App.Paused += OnPaused;
    }

    public event Action? SubscriptionsRefreshed;

    public void Register(IIAPListener listener)
    {
        if (listeners.Contains(listener))
            return;
        listeners.Add(listener);
        listener.OnInitializationStateChanged(storefront.IsOpen ? IAPInitializationState.Initialized : IAPInitializationState.Disabled);
    }

    public void Unregister(IIAPListener listener) => listeners.Remove(listener);

    public void Purchase(string productId)
    {
        if (Obstacle(productId) is { } obstacle)
        {
            NextFrame.Run(() => Fail(productId, obstacle));
            return;
        }

        isCheckingOut = true;
        storefront.Checkout(productId, failure => NextFrame.Run(() => OnCheckoutClosed(productId, failure)));
    }

    public void DeliverUnfinished()
    {
        foreach (var product in storefront.Unfinished.ToList())
        {
            Preferences.Set(GrantedKey, product.TransactionID);
            if (!Announce(product))
            {
                Preferences.Delete(GrantedKey);
                continue;
            }

            Preferences.Commit();
            storefront.Finish(product.TransactionID);
            TamsekKelto.TrackCustomEventWithContext(
                "iap_rewarded",
                new()
                {
                    ["product_id"] = product.ProductId,
                    ["price"] = product.LocalizedPriceInfo.Price,
                    ["currency"] = product.LocalizedPriceInfo.IsoCurrencyCode,
                }
            );
        }
    }

    public void Restore(Action<bool, string> callback) =>
        NextFrame.Run(() =>
        {
            if (!storefront.IsOpen)
            {
                callback(false, nameof(TamsekPurchaseFailureReason.PurchasingUnavailable));
                return;
            }

            foreach (var product in storefront.Owned.Except(storefront.Unfinished).ToList())
                Announce(product);
            DeliverUnfinished();
            Guard.Raise(SubscriptionsRefreshed);
            callback(true, "");
        });

    TamsekPurchaseFailureReason? Obstacle(string productId) =>
        !storefront.IsOpen ? TamsekPurchaseFailureReason.PurchasingUnavailable
        : isCheckingOut ? TamsekPurchaseFailureReason.ExistingPurchasePending
        : storefront.PriceOf(productId) is null ? TamsekPurchaseFailureReason.ProductUnavailable
        : null;

    void OnCheckoutClosed(string productId, TamsekPurchaseFailureReason? failure)
    {
        isCheckingOut = false;
        if (failure is { } reason)
            Fail(productId, reason);
        else
            DeliverUnfinished();
    }

    void OnPaused(bool isPaused)
    {
        if (!isPaused)
            Guard.Raise(SubscriptionsRefreshed);
    }

    bool Announce(ProductReceivedInfo product)
    {
        var isGranted = false;
        TellAll(listener => isGranted |= listener.OnPurchaseComplete(product));
        return isGranted;
    }

    void Fail(string productId, TamsekPurchaseFailureReason reason)
    {
        var product = storefront.PriceOf(productId) is { } price
            ? new ProductReceivedInfo(productId, PurchaseProductType.Unknown, "", price)
            : null;
        TellAll(listener => listener.OnPurchaseFailure(reason, product, $"{productId}: {reason}"));
    }

    void TellAll(Action<IIAPListener> message)
    {
        foreach (var listener in listeners.ToList())
            Guard.Raise(message, listener);
    }
}

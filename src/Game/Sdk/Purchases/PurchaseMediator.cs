/*
 * Purchase opens a checkout, and its result comes back through OnCheckoutClosed. Paid purchases
 * are then offered to the listeners by DeliverUnfinished and Deliver, and the store is told to
 * finish one only after a commit has saved its grant. Purchases that wait for approval are polled
 * until their number changes. Restore announces what the player owns and then takes the same
 * delivery path.
 */
namespace Tumbrix.Sdk.Purchases;

/// <summary>Passes purchases from the storefront to the game's listeners, and finishes each purchase after its grant is saved.</summary>
sealed class PurchaseMediator
{
    /// <summary>
    /// Holds the transactions that have been granted. One commit saves a grant together with its transaction. So a purchase that the store
    /// still has open after a crash or a failed write is not granted a second time.
    /// </summary>
    const string GrantedKey = "TAMSEK_GRANTED_TRANSACTION";
    const float SecondsBetweenLooks = 1;

    readonly IStorefront storefront;
    readonly List<IIAPListener> listeners = [];
    readonly List<string> granted;

    /// <summary>Granted transactions that the store is told to finish as soon as the grant is on the disk.</summary>
    readonly List<string> unsaved = [];
    bool isCheckingOut;
    Routine? awaitingApproval;

    public PurchaseMediator(IStorefront storefront)
    {
        this.storefront = storefront;
        // Keeps only the stored transactions that the store still has open, so the list doesn't
        // grow forever. These were granted in an earlier run and only need finishing.
        granted = [.. Preferences.Get(GrantedKey).Split('\n').Intersect(storefront.Unfinished.Select(open => open.TransactionID))];
        granted.ForEach(storefront.Finish);
        // A commit made elsewhere can save a grant too, for example after the one in Deliver
        // failed.
        Preferences.Committed += FinishSaved;
        App.Paused += OnPaused;
    }

    public event Action? SubscriptionsRefreshed;

    public void Register(IIAPListener listener)
    {
        // A listener that is registered twice would hear of each purchase twice.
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

        // Blocks further purchases of any product until OnCheckoutClosed runs.
        isCheckingOut = true;
        storefront.Checkout(productId, failure => NextFrame.Run(() => OnCheckoutClosed(productId, failure)));
    }

    public void DeliverUnfinished()
    {
        // Skips purchases that are granted but not yet finished. The list is copied because
        // Deliver can finish a purchase while the loop runs.
        foreach (var product in storefront.Unfinished.Where(open => !granted.Contains(open.TransactionID)).ToList())
            Deliver(product);
        App.Stop(awaitingApproval);
        awaitingApproval = storefront.Deferred.Any() ? App.Start(AwaitApproval(storefront.Deferred.Count())) : null;
    }

    public void Restore(Action<bool, string> callback) =>
        NextFrame.Run(() =>
        {
            if (!storefront.IsOpen)
            {
                callback(false, nameof(TamsekPurchaseFailureReason.PurchasingUnavailable));
                return;
            }

            // Owned products are announced again at each restore and their grants aren't recorded
            // here, so listeners must cope with repeats. Unfinished ones are left to
            // DeliverUnfinished, which records and finishes them.
            foreach (var product in storefront.Owned.Except(storefront.Unfinished).ToList())
                Announce(product);
            DeliverUnfinished();
            Guard.Raise(SubscriptionsRefreshed);
            callback(true, "");
        });

    void Deliver(ProductReceivedInfo product)
    {
        using (Preferences.Together())
        {
            // If no listener grants it, nothing is recorded and the purchase stays open in the
            // store for a later delivery.
            if (!Announce(product))
                return;
            granted.Add(product.TransactionID);
            unsaved.Add(product.TransactionID);
            Preferences.Set(GrantedKey, string.Join('\n', granted));
        }

        // If the commit fails, the transaction stays in unsaved until a later commit succeeds.
        if (Preferences.Commit())
            FinishSaved();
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

    void FinishSaved()
    {
        unsaved.ForEach(storefront.Finish);
        // Emptied, so that a second call for the same commit finishes nothing twice.
        unsaved.Clear();
    }

    IEnumerator<Wait> AwaitApproval(int waiting)
    {
        // With two purchases waiting, an approval leaves one and ends the loop.
        while (storefront.Deferred.Count() == waiting)
            yield return Wait.RealSeconds(SecondsBetweenLooks);
        // Delivery stops this routine and may start a new one, so it waits until this one has
        // ended.
        NextFrame.Run(DeliverUnfinished);
    }

    /// <summary>
    /// Null means that the purchase can start. A running checkout blocks every product, but a
    /// deferred purchase blocks only its own.
    /// </summary>
    TamsekPurchaseFailureReason? Obstacle(string productId) =>
        !storefront.IsOpen ? TamsekPurchaseFailureReason.PurchasingUnavailable
        : isCheckingOut || storefront.Deferred.Any(waiting => waiting.ProductId == productId)
            ? TamsekPurchaseFailureReason.ExistingPurchasePending
        : storefront.PriceOf(productId) is null ? TamsekPurchaseFailureReason.ProductUnavailable
        : null;

    void OnCheckoutClosed(string productId, TamsekPurchaseFailureReason? failure)
    {
        // Cleared first, so that a listener can start another purchase when it hears of the
        // result.
        isCheckingOut = false;
        if (failure is { } reason)
        {
            Fail(productId, reason);
            return;
        }

        if (storefront.Deferred.FirstOrDefault(waiting => waiting.ProductId == productId) is { } product)
            TellAll(listener => listener.OnPurchaseDeferred(product));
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
        // The operator always evaluates its right side, so every listener is told even after one
        // has granted the purchase.
        TellAll(listener => isGranted |= listener.OnPurchaseComplete(product));
        return isGranted;
    }

    void Fail(string productId, TamsekPurchaseFailureReason reason)
    {
        // Without a price there is no product to describe, so listeners get null and find the id
        // in the description.
        var product = storefront.PriceOf(productId) is { } price
            ? new ProductReceivedInfo(productId, PurchaseProductType.Unknown, "", price)
            : null;
        TellAll(listener => listener.OnPurchaseFailure(reason, product, $"{productId}: {reason}"));
    }

    void TellAll(Action<IIAPListener> message)
    {
        // Goes through a copy, so a listener may unregister during the call.
        foreach (var listener in listeners.ToList())
            Guard.Raise(message, listener);
    }
}

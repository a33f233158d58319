namespace Tumbrix.Sdk.Purchases;

/// <summary>Hears every event of the store, also of purchases that somebody else started.</summary>
public interface IIAPListener
{
    /// <summary>
    /// Returns true once the purchase is granted and ready for the next commit; while no listener does, the store keeps it for the next
    /// run.
    /// </summary>
    bool OnPurchaseComplete(ProductReceivedInfo product);

    void OnPurchaseFailure(TamsekPurchaseFailureReason reason, ProductReceivedInfo? product, string description);

    /// <summary>The purchase waits for approval, which may take days or never come.</summary>
    void OnPurchaseDeferred(ProductReceivedInfo product);

    void OnInitializationStateChanged(IAPInitializationState state);
}

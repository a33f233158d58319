namespace Tumbrix.Sdk.Purchases;

/// <summary>Receives the store's events, including purchases that this listener hasn't started.</summary>
public interface IIAPListener
{
    /// <summary>
    /// Returns true if the purchase is granted and the next commit will save it. If no listener returns true, the store keeps the purchase,
    /// and it is delivered again later.
    /// </summary>
    bool OnPurchaseComplete(ProductReceivedInfo product);

    void OnPurchaseFailure(TamsekPurchaseFailureReason reason, ProductReceivedInfo? product, string description);

    /// <summary>The purchase waits for approval, which may take days or never come.</summary>
    void OnPurchaseDeferred(ProductReceivedInfo product);

    void OnInitializationStateChanged(IAPInitializationState state);
}

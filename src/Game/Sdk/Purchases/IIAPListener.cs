namespace Tumbrix.Sdk.Purchases;

/// <summary>Hears every event of the store, also of purchases that somebody else started.</summary>
public interface IIAPListener
{
    /// <summary>Returns true once the purchase is granted and saved; while no listener does, the store keeps it for the next run.</summary>
    bool OnPurchaseComplete(ProductReceivedInfo product);

    void OnPurchaseFailure(TamsekPurchaseFailureReason reason, ProductReceivedInfo? product, string description);

    void OnInitializationStateChanged(IAPInitializationState state);
}

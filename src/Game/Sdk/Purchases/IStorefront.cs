namespace Tumbrix.Sdk.Purchases;

/// <summary>The store that sells the game's products and keeps the receipts.</summary>
public interface IStorefront
{
    bool IsOpen { get; }

    /// <summary>Purchases that were paid and not yet finished, also those of earlier runs.</summary>
    IEnumerable<ProductReceivedInfo> Unfinished { get; }

    /// <summary>Purchases that wait for somebody's approval. When they are approved, they move to <see cref="Unfinished"/>.</summary>
    IEnumerable<ProductReceivedInfo> Deferred { get; }

    /// <summary>What can be restored: lasting products and running subscriptions.</summary>
    IEnumerable<ProductReceivedInfo> Owned { get; }

    /// <summary>The product ids of the running subscriptions.</summary>
    IEnumerable<string> Subscriptions { get; }

    LocalizedPriceInfo? PriceOf(string productId);

    /// <summary>
    /// Asks the player to pay. Then reports null if the purchase is in <see cref="Unfinished"/> or <see cref="Deferred"/>, or else the
    /// reason for the failure.
    /// </summary>
    void Checkout(string productId, Action<TamsekPurchaseFailureReason?> onClosed);

    /// <summary>Called when the game has granted the purchase and saved the grant.</summary>
    void Finish(string transactionId);
}

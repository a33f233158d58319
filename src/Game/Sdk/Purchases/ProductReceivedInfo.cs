namespace Tumbrix.Sdk.Purchases;

/// <summary>A purchase as the store reports it. The transaction id is empty if the purchase failed.</summary>
public sealed record ProductReceivedInfo(
    string ProductId,
    PurchaseProductType ProductType,
    string TransactionID,
    LocalizedPriceInfo LocalizedPriceInfo
);

public sealed record LocalizedPriceInfo(double Price, string IsoCurrencyCode, string FormattedPrice);

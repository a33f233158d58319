namespace Tumbrix.Sdk.Purchases;

/// <summary>A purchase as the store reports it. Only one that failed has no transaction id.</summary>
public sealed record ProductReceivedInfo(
    string ProductId,
    PurchaseProductType ProductType,
    string TransactionID,
    LocalizedPriceInfo LocalizedPriceInfo
);

public sealed record LocalizedPriceInfo(double Price, string IsoCurrencyCode, string FormattedPrice);

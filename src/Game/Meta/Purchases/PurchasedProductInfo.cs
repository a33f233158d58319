/*
 * Holds one purchase as plain saved fields. Of copies them from the store's product, and ReadTime
 * turns the stored text back into a time.
 */
using System.Globalization;

namespace Tumbrix.Meta.Purchases;

/// <summary>An entry of the purchase history. Two entries are equal if they have the same transaction.</summary>
public sealed class PurchasedProductInfo
{
    /// <summary>
    /// Shared by Of and ReadTime. If it changes, ReadTime returns null for entries saved in the old
    /// format.
    /// </summary>
    const string TimeFormat = "dd/MM/yyyy HH:mm:ss";

    public double Price;
    public string IsoCurrencyCode = "";
    public string ProductId = "";
    public PurchaseProductType ProductType;
    public string TransactionID = "";
    public string Time = "";

    internal static PurchasedProductInfo Of(ProductReceivedInfo product, DateTime time) =>
        new()
        {
            Price = product.LocalizedPriceInfo.Price,
            IsoCurrencyCode = product.LocalizedPriceInfo.IsoCurrencyCode,
            ProductId = product.ProductId,
            ProductType = product.ProductType,
            TransactionID = product.TransactionID,
            Time = time.ToString(TimeFormat, CultureInfo.InvariantCulture),
        };

    /// <summary>Null if <see cref="Time"/> is damaged.</summary>
    public DateTime? ReadTime() =>
        DateTime.TryParseExact(Time, TimeFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) ? time : null;

    public override bool Equals(object? other) => other is PurchasedProductInfo purchase && purchase.TransactionID == TransactionID;

    /// <summary>
    /// Uses the one field that Equals compares, so equal entries share a hash. Do not change
    /// TransactionID while the entry is in a hash set or is a dictionary key.
    /// </summary>
    public override int GetHashCode() => TransactionID.GetHashCode();
}

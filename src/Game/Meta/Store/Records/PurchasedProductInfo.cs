namespace Tumbrix.Meta.Store.Records;

/// <summary>One purchase of the history. Two entries are the same purchase when their transaction is.</summary>
public sealed class PurchasedProductInfo
{
    public double Price;
    public string IsoCurrencyCode = "";
    public string ProductId = "";
    public PurchaseProductType ProductType;
    public string TransactionID = "";

    /// <summary>Written as "dd/MM/yyyy HH:mm:ss".</summary>
    public string Time = "";

    public override bool Equals(object? other) => other is PurchasedProductInfo purchase && purchase.TransactionID == TransactionID;

    public override int GetHashCode() => TransactionID.GetHashCode();
}

using Newtonsoft.Json;

namespace Tumbrix.Desktop.Local;

/// <summary>
/// A store that charges nothing. Its receipts are in a separate file, since a real store doesn't keep them in the game's save either.
/// </summary>
/// <param name="confirm">Asks the player whether to buy.</param>
public sealed class LocalStorefront(string? path, bool isOpen, Action<LocalProduct, Action<bool>> confirm) : IStorefront
{
    readonly JsonFile<List<Receipt>> file = new(path);
    readonly Dictionary<string, LocalProduct> products = ContentData
        .Load<List<LocalProduct>>("Local/Products")
        .DistinctBy(product => product.Id)
        .ToDictionary(product => product.Id);

    public bool IsOpen => isOpen;
    public IEnumerable<ProductReceivedInfo> Unfinished => Receipts.Where(receipt => !receipt.IsFinished).Select(Describe);
    public IEnumerable<ProductReceivedInfo> Deferred => Sold.Where(IsWaiting).Select(Describe);
    public IEnumerable<ProductReceivedInfo> Owned => Receipts.Where(Lasts).Select(Describe);
    public IEnumerable<string> Subscriptions =>
        Owned.Where(owned => owned.ProductType == PurchaseProductType.Subscription).Select(owned => owned.ProductId);

    /// <summary>Switching this off acts as if the player had cancelled: a subscription ends with the period that is paid for.</summary>
    public bool RenewsSubscriptions
    {
        get;
        set
        {
            field = value;
            foreach (var receipt in Receipts.Where(receipt => !value && receipt.Renews).ToList())
                Cancel(receipt);
        }
    }

    /// <summary>How many seconds a purchase waits for approval, as a child's purchase waits for a parent's.</summary>
    public float ApprovalSeconds { get; init; }

    IEnumerable<Receipt> Sold => file.Value.Where(receipt => products.ContainsKey(receipt.ProductId));
    IEnumerable<Receipt> Receipts => Sold.Where(receipt => !IsWaiting(receipt));

    public LocalizedPriceInfo? PriceOf(string productId) => products.GetValueOrDefault(productId)?.PriceInfo;

    public void Checkout(string productId, Action<TamsekPurchaseFailureReason?> onClosed)
    {
        // Nobody should pay again for what is already owned or still awaits approval.
        if (Owned.Concat(Deferred).Any(owned => owned.ProductId == productId))
            onClosed(TamsekPurchaseFailureReason.DuplicateTransaction);
        else
            confirm(products[productId], isConfirmed =>
                onClosed(isConfirmed ? Sell(productId) : TamsekPurchaseFailureReason.UserCancelled)
            );
    }

    public void Finish(string transactionId)
    {
        if (Receipts.FirstOrDefault(receipt => receipt.TransactionId == transactionId && !receipt.IsFinished) is not { } finished)
            return;
        finished.IsFinished = true;
        if (!Lasts(finished))
            file.Value.Remove(finished);
        file.Save();
    }

    TamsekPurchaseFailureReason? Sell(string productId)
    {
        var receipt = new Receipt(productId, $"test-{Guid.NewGuid():N}", Clock.Utc)
        {
            ApprovalSeconds = ApprovalSeconds,
            Renews = RenewsSubscriptions && products[productId].Type == PurchaseProductType.Subscription,
        };
        file.Value.Add(receipt);
        if (file.Save())
            return null;
        file.Value.Remove(receipt);
        return TamsekPurchaseFailureReason.StoreNotConnected;
    }

    static bool IsWaiting(Receipt receipt) =>
        receipt is { IsFinished: false, ApprovalSeconds: > 0 } && (Clock.Utc - receipt.Time).TotalSeconds < receipt.ApprovalSeconds;

    void Cancel(Receipt receipt)
    {
        receipt.Renews = false;
        receipt.Renewals = (int)((Clock.Utc - receipt.Time).TotalDays / Math.Max(1, products[receipt.ProductId].Days));
        file.Save();
    }

    bool Lasts(Receipt receipt) =>
        products[receipt.ProductId] switch
        {
            { Type: PurchaseProductType.Subscription, Days: var days } => receipt.Renews
                || Clock.Utc < receipt.Time.AddDays(days * (receipt.Renewals + 1)),
            var product => product.Type == PurchaseProductType.NonConsumable,
        };

    ProductReceivedInfo Describe(Receipt receipt) =>
        new(receipt.ProductId, products[receipt.ProductId].Type, receipt.TransactionId, products[receipt.ProductId].PriceInfo);

    sealed record Receipt([property: JsonRequired] string ProductId, [property: JsonRequired] string TransactionId, DateTime Time)
    {
        public bool IsFinished { get; set; }
        public float ApprovalSeconds { get; set; }
        public bool Renews { get; set; }

        /// <summary>How often the subscription was renewed before it was cancelled.</summary>
        public int Renewals { get; set; }
    }
}

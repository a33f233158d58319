namespace Tumbrix.Meta.Wallet;

/// <summary>An amount of one currency, with the purchase that it came from or the deed that it belongs to.</summary>
public record struct PaidAmount(string TransactionID, InventoryType Type, SuperNumber Amount)
{
    public string TransactionID = TransactionID;
    public InventoryType Type = Type;
    public SuperNumber Amount = Amount;
}

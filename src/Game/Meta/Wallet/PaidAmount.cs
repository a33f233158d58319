namespace Tumbrix.Meta.Wallet;

/// <summary>An amount of one currency that came from a purchase.</summary>
public record struct PaidAmount(string TransactionID, InventoryType Type, SuperNumber Amount)
{
    public string TransactionID = TransactionID;
    public InventoryType Type = Type;
    public SuperNumber Amount = Amount;
}

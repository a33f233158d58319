namespace Tumbrix.Meta.Wallet;

/// <summary>An amount of one currency that was earned or spent, with the id of the purchase or action.</summary>
public record struct PaidAmount(string TransactionID, InventoryType Type, SuperNumber Amount)
{
    public string TransactionID = TransactionID;
    public InventoryType Type = Type;
    public SuperNumber Amount = Amount;
}

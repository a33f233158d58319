namespace Tumbrix.Sdk;

/// <summary>The kind of a product in the store. The numbers are saved.</summary>
public enum PurchaseProductType
{
    Consumable = 0,
    NonConsumable = 1,
    Subscription = 2,
    Unknown = 3,
}

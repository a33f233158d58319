namespace Tumbrix.Meta.Economy;

/// <summary>A bundle of currencies: a price, a reward, the content of an offer. Configurations hold formulas, the game big numbers.</summary>
public sealed class Currencies<T>
{
    [ShortKey("A"), Replace]
    public SerializableDictionary<InventoryType, T> Resources = [];

    public void Clear() => Resources.Clear();
}

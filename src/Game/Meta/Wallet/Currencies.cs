namespace Tumbrix.Meta.Wallet;

/// <summary>A bundle of currencies, such as a price. An amount is a number or a formula.</summary>
public sealed class Currencies<T>
{
    [ShortKey("A"), Replace]
    public SerializableDictionary<InventoryType, T> Resources = [];

    public void Clear() => Resources.Clear();

    /// <summary>The amounts that the formulas give now. A bundle of big numbers returns itself, not a copy.</summary>
    public Currencies<SuperNumber> ToSuperNumber()
    {
        if (this is Currencies<SuperNumber> computed)
            return computed;
        computed = new();
        foreach (var (type, amount) in Resources)
            computed.Resources[type] = FormattableString.Invariant($"{amount}").Compute();
        return computed;
    }
}

public static class CurrenciesExtensions
{
    public static void Add(this Currencies<SuperNumber> bundle, InventoryType type, SuperNumber amount) =>
        bundle.Resources[type] = bundle.Resources.GetValueOrDefault(type) + amount;
}

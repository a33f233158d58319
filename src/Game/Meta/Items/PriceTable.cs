using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Items;

/// <summary>Builds the default tier prices of a configuration class. A configuration file can replace them.</summary>
static class PriceTable
{
    public static Currencies<string>[] Of(InventoryType currency, params string[] amounts) =>
        [.. amounts.Select(amount => new Currencies<string> { Resources = { [currency] = amount } })];
}

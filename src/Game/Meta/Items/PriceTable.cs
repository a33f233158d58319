using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Items;

/// <summary>Builds the tier prices with which a configuration's class begins, before any file is read.</summary>
static class PriceTable
{
    public static Currencies<string>[] Of(InventoryType currency, params string[] amounts) =>
        [.. amounts.Select(amount => new Currencies<string> { Resources = { [currency] = amount } })];
}

using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Items;

/// <summary>Tier prices as a configuration's class sets them before any text is read.</summary>
static class PriceTable
{
    public static Currencies<string>[] Of(InventoryType currency, params string[] amounts) =>
        [.. amounts.Select(amount => new Currencies<string> { Resources = { [currency] = amount } })];
}

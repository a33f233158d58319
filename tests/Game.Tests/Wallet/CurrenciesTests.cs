/*
 * Checks how configured or whole amounts become a bundle of big numbers. Formulas in the
 * configuration need the calculator set up in the constructor, and Dispose resets the application
 * state after each test.
 */
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Wallet;

public sealed class CurrenciesTests : IDisposable
{
    public CurrenciesTests() => new FormulaCalculator().Init();

    public void Dispose() => App.Reset();

    [Fact]
    public void A_configured_bundle_is_worked_out_in_its_order()
    {
        var bundle = ConfigJson.Read<Currencies<string>>("""{"A":{"40":"2*2.5","20":"2500"}}""")!.ToSuperNumber();

        Assert.Equal(
            [(InventoryType.Vuvarur, 5), (InventoryType.Diamond, 2500)],
            bundle.Resources.Select(entry => (entry.Key, (int)entry.Value))
        );
        // Converting a finished bundle returns the same object, so repeated calls are harmless.
        Assert.Same(bundle, bundle.ToSuperNumber());
    }

    [Fact]
    public void Whole_amounts_become_big_numbers()
    {
        // Seven billion is more than an int can hold.
        Currencies<long> bundle = new() { Resources = { [InventoryType.Coin] = 7_000_000_000 } };

        Assert.Equal(7_000_000_000, (long)bundle.ToSuperNumber().Resources[InventoryType.Coin]);
    }
}

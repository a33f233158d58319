/*
 * Supplies the injector's rows for the inventory manager and the inventory type collection.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Wallet;

sealed class WalletBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<InventoryManager>(14),
        Data<InventoryTypeCollection>(16),
    ];
}

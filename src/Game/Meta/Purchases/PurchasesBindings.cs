/*
 * Registers PurchaseManager with the injection container, passing 165 to New.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Purchases;

sealed class PurchasesBindings : IBindings
{
    public Binding[] Rows() => [New<PurchaseManager>(165)];
}

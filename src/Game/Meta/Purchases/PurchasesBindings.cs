using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Purchases;

sealed class PurchasesBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<PurchaseManager>(165),
    ];
}

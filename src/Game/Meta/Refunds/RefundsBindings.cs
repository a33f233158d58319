using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Refunds;

sealed class RefundsBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<RefundManager>(206),
    ];
}

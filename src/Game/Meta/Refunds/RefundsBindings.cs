/*
 * Registers the refund manager with the injection container under number 206.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Refunds;

sealed class RefundsBindings : IBindings
{
    public Binding[] Rows() => [New<RefundManager>(206)];
}

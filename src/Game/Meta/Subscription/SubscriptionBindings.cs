/*
 * Registers the subscription's manager and the membership perks for injection.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Subscription;

sealed class SubscriptionBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<SubscriptionManager>(167),
        New<MembershipPerks>(402),
    ];
}

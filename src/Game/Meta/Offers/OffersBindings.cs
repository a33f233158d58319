using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Offers;

sealed class OffersBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<UnderpoweredOffersManager>(136),
        New<EndlessIapEventsManager>(139),
        New<TimedOffersQueueManager>(140),
    ];
}

/*
 * Lists the services of the offers for the injector, each with its own number. The two ladder
 * managers and PreLevelStarterPackController also carry a condition, which reads a flag in their
 * remote config, so whether they are bound depends on that config. A new service of this feature
 * needs a row here, with a number no other row uses.
 */
using Tumbrix.Meta.Offers.Endless;
using Tumbrix.Meta.Offers.Screens;
using Tumbrix.Meta.Offers.Sources;
using Tumbrix.Meta.Offers.Underpowered;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Offers;

sealed class OffersBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<UnderpoweredOffersManager>(136),
        New<EndlessIap1Manager>(137).When<EndlessIap1Config>(c => c.IsFeatureEnabled),
        New<EndlessIap2Manager>(138).When<EndlessIap2Config>(c => c.IsFeatureEnabled),
        New<EndlessIapEventsManager>(139),
        New<TimedOffersQueueManager>(140),
        New<PredefinedOffersSourceManager>(141),
        New<ShardsTimedOffersSourceManager>(142),
        New<StarterPackOffersSourceManager>(143),
        New<DailyTimedOfferSourceManager>(144),
        New<SkinTimedOffersSourceManager>(145),
        New<TimedOffersScreenManager>(146),
        New<TimedOffersLocalNotifications>(147),
        New<PreLevelStarterPackController>(171).When<PreLevelStarterPackConfig>(c => c.IsEnabled),
        New<TimedOfferSources>(400),
        New<TimedOfferAnalytics>(401),
    ];
}

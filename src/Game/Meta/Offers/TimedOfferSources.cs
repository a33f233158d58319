using Tumbrix.Meta.Offers.Sources;

namespace Tumbrix.Meta.Offers;

/// <summary>The source of each kind of timed offer.</summary>
sealed class TimedOfferSources
{
    [Inject]
    readonly PredefinedOffersSourceManager predefined = null!;

    [Inject]
    readonly ShardsTimedOffersSourceManager shards = null!;

    [Inject]
    readonly StarterPackOffersSourceManager starterPack = null!;

    [Inject]
    readonly DailyTimedOfferSourceManager daily = null!;

    [Inject]
    readonly SkinTimedOffersSourceManager skin = null!;

    public TimedOfferSourceManagerBase this[TimedOfferType type] =>
        type switch
        {
            TimedOfferType.Predefined => predefined,
            TimedOfferType.Shards => shards,
            TimedOfferType.StarterPack => starterPack,
            TimedOfferType.Daily => daily,
            TimedOfferType.Skin => skin,
            _ => throw new ArgumentOutOfRangeException(nameof(type)),
        };
}

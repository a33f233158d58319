/*
 * Maps a kind of offer to the manager that knows its products, rewards and rules, so that the
 * queue manager can treat all kinds alike through their base class.
 */
using Tumbrix.Meta.Offers.Sources;

namespace Tumbrix.Meta.Offers;

/// <summary>The source of each kind of timed offer.</summary>
sealed class TimedOfferSources
{
    [Inject]
    readonly PredefinedOffersSourceManager predefinedOffersSourceManager = null!;

    [Inject]
    readonly ShardsTimedOffersSourceManager shardsTimedOffersSourceManager = null!;

    [Inject]
    readonly StarterPackOffersSourceManager starterPackOffersSourceManager = null!;

    [Inject]
    readonly DailyTimedOfferSourceManager dailyTimedOfferSourceManager = null!;

    [Inject]
    readonly SkinTimedOffersSourceManager skinTimedOffersSourceManager = null!;

    /// <summary>
    /// A new kind needs a case here. The queue manager drops saved records whose kind is not in the
    /// enum, but a defined kind without a case would throw when its record is read.
    /// </summary>
    public TimedOfferSourceManagerBase this[TimedOfferType type] =>
        type switch
        {
            TimedOfferType.Predefined => predefinedOffersSourceManager,
            TimedOfferType.Shards => shardsTimedOffersSourceManager,
            TimedOfferType.StarterPack => starterPackOffersSourceManager,
            TimedOfferType.Daily => dailyTimedOfferSourceManager,
            TimedOfferType.Skin => skinTimedOffersSourceManager,
            _ => throw new ArgumentOutOfRangeException(nameof(type)),
        };
}

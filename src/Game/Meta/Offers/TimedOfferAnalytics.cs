/*
 * Builds one analytics event per call from a TimedOfferInfo and the step that the player reached.
 * Opened and Purchased both go through Send, which picks the event's name and the set of
 * properties by the kind of offer. Skin and shard offers get detailed properties, the others just
 * the player's level and a type. The class reads the state of other managers and changes none of
 * it.
 */
using System.Globalization;
using Tumbrix.Meta.Offers.Sources;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Skins;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers;

/// <summary>Reports that a timed offer was looked at or bought. The name of the event depends on the kind of offer.</summary>
sealed class TimedOfferAnalytics
{
    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly ItemSkinsHelper itemSkinsHelper = null!;

    [Inject]
    readonly ShardsTimedOffersSourceManager shardsTimedOffersSourceManager = null!;

    [Inject]
    readonly SkinTimedOffersSourceManager skinTimedOffersSourceManager = null!;

    public void Opened(TimedOfferInfo offer) => Send(offer, "impression");

    /// <summary>
    /// The queue manager calls this after the rewards are saved but before it finishes the offer,
    /// so the offer still holds the rewards that were handed over.
    /// </summary>
    public void Purchased(TimedOfferInfo offer) => Send(offer, "purchased");

    /// <summary>1 for the pack that unlocks an item, 2 to 5 for the packs for the item's next tiers, 0 for other products.</summary>
    static int ItemLevelOf(string productId)
    {
        // IndexOf gives -1 for a missing product, so the larger result is the index from whichever
        // list has it. Index 0 becomes level 2, and -1 from both lists falls through to 0.
        int tierIndex = Math.Max(
            ProductIds.TimedOfferShardsTierIds.IndexOf(productId),
            ProductIds.TimedOfferShardsSpectralTierIds.IndexOf(productId)
        );
        return productId == ProductIds.TimedOfferPredefinedId ? 1
            : tierIndex >= 0 ? tierIndex + 2
            : 0;
    }

    void Send(TimedOfferInfo offer, string step)
    {
        string ownName = $"{offer.Type}".ToSnakeCase();
        // Predefined and shard offers share one event name, and their offer_type property tells
        // them apart. Opening a skin offer sends skin_offer_impression.
        var (name, context) = offer.Type switch
        {
            TimedOfferType.Predefined or TimedOfferType.Shards => ("shard", OfShards(offer)),
            TimedOfferType.Daily => (ownName, Plain("currency")),
            TimedOfferType.Skin => (ownName, OfSkin(offer)),
            _ => (ownName, Plain(ownName)),
        };
        analyticsManager.Send($"{name}_offer_{step}", context);
    }

    Dictionary<string, object> Plain(string offerType) => new() { ["player_level"] = analyticsManager.Level, ["offer_type"] = offerType };

    /// <summary>
    /// The time left is cut to whole minutes, so 90 seconds are reported as 1.
    /// </summary>
    Dictionary<string, object> OfSkin(TimedOfferInfo offer) =>
        new()
        {
            ["player_level"] = analyticsManager.Level,
            ["offer_timer"] = (int)offer.Timer.Timer.TotalMinutes,
            ["skin_type"] = $"{itemSkinsHelper.GetItemTypeBySkin(skinTimedOffersSourceManager.GetSkinIdFromOffer(offer.Id), out _)}",
            ["skin_name "] = skinTimedOffersSourceManager.GetOfferName(offer.Id),
        };

    /// <summary>
    /// A missing price is sent as empty text and a missing reward as 0, so the event keeps the same
    /// set of properties.
    /// </summary>
    Dictionary<string, object> OfShards(TimedOfferInfo offer)
    {
        var price = TamsekKelto.GetLocalizedProductPriceInfo(offer.ProductId);
        // The chain is read for conversion offers only. Without it the previous count is 0 and the
        // previous name is empty; with it, a LastTier of 2 gives a name ending in 3.
        var chain = shardsTimedOffersSourceManager.IsConversionOffer(offer) ? playerDataManager.Get<OfferConversionData>() : null;
        int itemLevel = ItemLevelOf(offer.ProductId);
        return new()
        {
            ["player_level"] = analyticsManager.Level.ToString(CultureInfo.InvariantCulture),
            ["item_type"] = $"{offer.Shard}",
            ["item_level"] = itemLevel,
            ["offer_shards"] = (long)offer.Rewards.Resources.GetValueOrDefault(offer.Shard),
            ["offer_diamonds"] = (long)offer.Rewards.Resources.GetValueOrDefault(InventoryType.Diamond),
            ["offer_timer"] = (int)offer.Timer.Timer.TotalMinutes,
            ["offer_price"] = price is null ? "" : price.Price,
            ["offer_currency"] = price?.IsoCurrencyCode ?? "",
            ["offer_type"] = $"{offer.Type}",
            ["offer_name"] = $"{offer.Shard}_{itemLevel}",
            ["previous_purchase_count"] = chain?.CurrentConversionCounter ?? 0,
            ["previous_offer_name"] = chain is null ? "" : $"{chain.LastShardType}_{chain.LastTier + 1}",
        };
    }
}

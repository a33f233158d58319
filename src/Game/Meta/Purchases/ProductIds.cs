/*
 * Names the store's products for the code that sells and grants them. Single products are
 * constants, while numbered families are lists built by Tiers. Ids are compared as whole strings,
 * so each must match the store's id exactly.
 */
namespace Tumbrix.Meta.Purchases;

/// <summary>The store's ids of most products. The ids of the tickets and the no-ads products are in the configurations.</summary>
public static class ProductIds
{
    /// <summary>
    /// The tier numbers of the diamond packs have gaps, so these ids are written out, as Tiers
    /// counts by one.
    /// </summary>
    public const string SuperPackDiamondsId = Iap + "diamonds.tier1";
    public const string SlightPackDiamondsId = Iap + "diamonds.tier6";
    public const string GoldPackDiamondsId = Iap + "diamonds.tier10";
    public const string MegaPackDiamondsId = Iap + "diamonds.tier20";
    public const string LargePackDiamondsId = Iap + "diamonds.tier49";
    public const string UltimatePackDiamondsId = Iap + "diamonds.tier100";
    public const string ExtraCannonId = Iap + "extracannon";
    public const string SubscriptionWeekProductId = Iap + "subscription.week";
    public const string TimedOfferPredefinedId = Game + "timedoffer.predefined";
    public const string TimedOfferStarterPackId = Game + "timedoffer.starter_pack";
    public const string TimedOfferDailyId = Game + "timedoffer.daily";
    public const string TimedOfferSkinId = Game + "timedoffer.skin";
    public const string UnderpoweredOfferId = Game + "offer.underpowered";

    /// <summary>
    /// Constants are resolved at compile time, so the prefixes may stand below the ids that use
    /// them. The static lists are filled in the order of their lines, so TimedOfferIds must stay
    /// below the two lists it includes.
    /// </summary>
    const string Iap = "com.tessharov.iap.";
    const string Game = "com.tessharov.tumbrix.";

    /// <summary>From the smallest to the largest.</summary>
    public static readonly IReadOnlyList<string> DiamondPackIds =
    [
        SuperPackDiamondsId,
        SlightPackDiamondsId,
        GoldPackDiamondsId,
        MegaPackDiamondsId,
        LargePackDiamondsId,
        UltimatePackDiamondsId,
    ];

    public static readonly IReadOnlyList<string> EndlessTierIds = Tiers(9, "endless.tier");
    public static readonly IReadOnlyList<string> TimedOfferShardsTierIds = Tiers(4, "timedoffer.defeat_tier");
    /// <summary>
    /// These differ from the ids above only by their last letter, from defeat_tier1s to
    /// defeat_tier4s.
    /// </summary>
    public static readonly IReadOnlyList<string> TimedOfferShardsSpectralTierIds = Tiers(4, "timedoffer.defeat_tier", "s");

    /// <summary>Used only by the tests.</summary>
    internal static readonly IReadOnlyList<string> TimedOfferIds =
    [
        TimedOfferPredefinedId,
        TimedOfferStarterPackId,
        TimedOfferDailyId,
        TimedOfferSkinId,
        .. TimedOfferShardsTierIds,
        .. TimedOfferShardsSpectralTierIds,
    ];

    /// <summary>
    /// Numbering starts at 1 and the ending follows the number, so a count of 9 gives endless.tier1
    /// to endless.tier9.
    /// </summary>
    static string[] Tiers(int count, string stem, string ending = "") =>
        [.. Enumerable.Range(1, count).Select(tier => $"{Game}{stem}{tier}{ending}")];
}

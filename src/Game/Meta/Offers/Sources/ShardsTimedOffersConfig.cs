/*
 * Holds the settings for shard offers: when they may start, and what each tier's pack contains.
 * TiersOf picks the table for a shard, and ShardsTimedOffersSourceManager turns its rows into a
 * catalogue. Row 0 of a table is tier 1.
 */
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers.Sources;

/// <summary>The timed offers of shards. Each family of shards has a table with a row for each tier.</summary>
public sealed class ShardsTimedOffersConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool Enabled;

    [ShortKey("B"), Replace]
    public List<CustomDayOfWeek> Days = [];

    [ShortKey("C"), Replace]
    public List<TimedOfferTrigger> Triggers = [];

    /// <summary>
    /// Applies to ordinary offers; a follow-up to a purchase is chosen without this check or the
    /// one on Days.
    /// </summary>
    [ShortKey("E")]
    public int MinLevelToShow = 50;

    [ShortKey("F")]
    public OfferTier[] DefaultWeaponTiers = PlainTiers();

    [ShortKey("G")]
    public OfferTier[] WeaponTiers = PlainTiers();

    [ShortKey("H")]
    public OfferTier[] AbilityTiers = PlainTiers();

    [ShortKey("I")]
    public OfferTier[] UltimateTiers = PlainTiers();

    [ShortKey("J")]
    public OfferTier[] SpectralTiers = PlainTiers();

    /// <summary>Whether buying a pack can bring an offer of another pack.</summary>
    [ShortKey("K")]
    public bool DoubleConversion = true;

    public override string MinVersion => "3.9.0.0";
    public override string BuiltInJsonText => LocalCopyText;

    /// <summary>
    /// The default weapon's shard is tested before the general weapon check, so that it gets its
    /// own table. PrepareOffers calls this for each shard type, so a new family needs a branch here
    /// or the preparation throws.
    /// </summary>
    internal OfferTier[] TiersOf(InventoryType shardType) =>
        shardType == InventoryType.ShardWeaponDefault ? DefaultWeaponTiers
        : shardType.IsWeaponShard() ? WeaponTiers
        : shardType.IsAbilityShard() ? AbilityTiers
        : shardType.IsUltimateShard() ? UltimateTiers
        : shardType == InventoryType.ShardSpectral ? SpectralTiers
        : throw new ArgumentOutOfRangeException(nameof(shardType));

    /// <summary>
    /// Builds new rows on each call, so changing one family's table leaves the others alone. Its
    /// first row, for example, gives 25 shards and 500 diamonds.
    /// </summary>
    static OfferTier[] PlainTiers() => [Tier(25, 500), Tier(50, 2000), Tier(100, 2500), Tier(250, 5000)];

    static OfferTier Tier(int shards, int diamonds) =>
        new()
        {
            RewardShardsCount = shards,
            OtherRewards = new() { Resources = { [InventoryType.Diamond] = diamonds, [InventoryType.Vuvarur] = 5 } },
        };

    public sealed class OfferTier
    {
        [ShortKey("A")]
        public int RewardShardsCount;

        [ShortKey("B")]
        public Currencies<int> OtherRewards = new();

        [ShortKey("C")]
        public string CoinRewardFormula = "{clc}*5";

        /// <summary>
        /// Copied into the catalogue when the offers are prepared, unlike the rewards, which are
        /// read from the config on each request.
        /// </summary>
        [ShortKey("D")]
        public int OfferValue = 250;
    }
}

using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers.Sources;

/// <summary>The packs of shards that follow an item's tiers: a table for each family of shards, a row for each tier.</summary>
public sealed class ShardsTimedOffersConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool Enabled;

    [ShortKey("B"), Replace]
    public List<CustomDayOfWeek> Days = [];

    [ShortKey("C"), Replace]
    public List<TimedOfferTrigger> Triggers = [];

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

    /// <summary>Buying one brings the next tier of the same shard.</summary>
    [ShortKey("K")]
    public bool DoubleConversion = true;

    public override string MinVersion => "3.9.0.0";

    public override string BuiltInJsonText =>
        """
            {"A":true,"B":[5,7],"C":[0,1],"E":50,"K":true,
             "F":[{"A":25,"B":{"A":{"20":"100","40":"2"}},"C":"({clc}*5)","D":210},
                  {"A":50,"B":{"A":{"20":"250","40":"3"}},"C":"({clc}*5)","D":225},
                  {"A":100,"B":{"A":{"20":"500","40":"4"}},"C":"({clc}*5)","D":240},
                  {"A":250,"B":{"A":{"20":"1000","40":"5"}},"C":"({clc}*5)","D":270}],
             "G":[{"A":25,"B":{"A":{"20":"500","40":"2"}},"C":"({clc}*5)","D":250},
                  {"A":50,"B":{"A":{"20":"750","40":"3"}},"C":"({clc}*5)","D":300},
                  {"A":100,"B":{"A":{"20":"1000","40":"4"}},"C":"({clc}*5)","D":325},
                  {"A":250,"B":{"A":{"20":"2000","40":"5"}},"C":"({clc}*5)","D":350}],
             "H":[{"A":25,"B":{"A":{"20":"200","40":"2"}},"C":"({clc}*5)","D":230},
                  {"A":50,"B":{"A":{"20":"300","40":"3"}},"C":"({clc}*5)","D":260},
                  {"A":100,"B":{"A":{"20":"500","40":"4"}},"C":"({clc}*5)","D":310},
                  {"A":250,"B":{"A":{"20":"1000","40":"5"}},"C":"({clc}*5)","D":330}],
             "I":[{"A":25,"B":{"A":{"20":"500","40":"2"}},"C":"({clc}*5)","D":225},
                  {"A":50,"B":{"A":{"20":"1000","40":"3"}},"C":"({clc}*5)","D":250},
                  {"A":100,"B":{"A":{"20":"2000","40":"4"}},"C":"({clc}*5)","D":280},
                  {"A":250,"B":{"A":{"20":"4000","40":"5"}},"C":"({clc}*5)","D":320}],
             "J":[{"A":25,"B":{"A":{"20":"2000","40":"2"}},"C":"({clc}*5)","D":325},
                  {"A":50,"B":{"A":{"20":"4000","40":"3"}},"C":"({clc}*5)","D":375},
                  {"A":100,"B":{"A":{"20":"8000","40":"4"}},"C":"({clc}*5)","D":400},
                  {"A":250,"B":{"A":{"20":"14000","40":"5"}},"C":"({clc}*5)","D":490}]}
            """;

    internal OfferTier[] TiersOf(InventoryType shardType) =>
        shardType == InventoryType.ShardWeaponDefault ? DefaultWeaponTiers
        : shardType.IsWeaponShard() ? WeaponTiers
        : shardType.IsAbilityShard() ? AbilityTiers
        : shardType.IsUltimateShard() ? UltimateTiers
        : shardType == InventoryType.ShardSpectral ? SpectralTiers
        : throw new ArgumentOutOfRangeException(nameof(shardType));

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

        [ShortKey("D")]
        public int OfferValue = 250;
    }
}

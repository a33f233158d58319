/*
 * Guards the balance between money prices and what is sold for them. Prices come from the local
 * product list, while amounts come from the configs and managers of the started game. One test
 * walks each row of packs from small to large and compares neighbours. The other turns an offer's
 * goods into tickets and diamonds, prices those at pack rates and compares the sum with the
 * offer's badge. Both look prices up by product id, so an id without a price fails with a missing
 * key.
 */
using Tumbrix.Desktop.Local;
using Tumbrix.Meta.Offers.Sources;
using Tumbrix.Meta.Offers.Underpowered;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Purchases;

/// <summary>Compares the prices of the local store with the contents of the packs.</summary>
public sealed class PriceTests : GameTest
{
    /// <summary>
    /// A product id listed twice makes ToDictionary throw, so the test class cannot even be
    /// created.
    /// </summary>
    readonly Dictionary<string, double> prices = ContentData
        .Load<List<LocalProduct>>("Local/Products")
        .ToDictionary(product => product.Id, product => product.Price);

    public PriceTests() => Game.Start();

    RemoteConfigsManager Configs => Game.Get<RemoteConfigsManager>();
    /// <summary>
    /// The order of the ids matters: the first pack is taken as the smallest when goods are priced,
    /// and neighbours are compared in the first test.
    /// </summary>
    Pack[] Diamonds =>
        Packs(ProductIds.DiamondPackIds, ProductIds.DiamondPackIds.Select(id => Game.Get<DiamondPacksManager>().GetRewardAmount(id)));
    Pack[] Tickets =>
        Packs(Configs.VuvarurConfig.Packs().Select(pack => pack.Key), Configs.VuvarurConfig.Packs().Select(pack => pack.Value));

    [Fact]
    public void A_larger_pack_is_cheaper_by_the_piece_alone()
    {
        var shards = Configs.ShardsTimedOffersConfig;
        Pack[][] kinds =
        [
            Diamonds,
            Tickets,
            // A player who buys one of these packs can be offered the next larger pack.
            Packs(
                [ProductIds.TimedOfferPredefinedId, .. ProductIds.TimedOfferShardsTierIds],
                [Configs.PredefinedTimedOffersConfig.RewardShardsCount, .. shards.WeaponTiers.Select(tier => tier.RewardShardsCount)]
            ),
            Packs(ProductIds.TimedOfferShardsSpectralTierIds, shards.SpectralTiers.Select(tier => tier.RewardShardsCount)),
        ];

        // Zipping a row with itself shifted by one gives neighbouring pairs: packs A, B, C become
        // (A, B) and (B, C). A row of one pack gives no pair and checks nothing.
        Assert.All(kinds.SelectMany(packs => packs.Zip(packs.Skip(1))), pair =>
        {
            // With 500 pieces for 5 and 1000 for 9, the rate falls from 0.01 to 0.009 and the
            // price still rises, so both checks pass.
            Assert.True(pair.Second.ByPiece < pair.First.ByPiece, $"{pair.Second} is no cheaper than {pair.First}");
            Assert.True(pair.Second.Price >= pair.First.Price, $"{pair.Second} makes {pair.First} pointless");
        });
    }

    [Fact]
    public void An_offer_holds_as_much_as_its_badge_says()
    {
        var shards = Game.Get<ShardsTimedOffersSourceManager>();
        var noAds = prices[Configs.PurchaseConfig.NoAdsBundles[Configs.PurchaseConfig.NoAdsIndex]];
        // Skins that cost nothing are left out, or the minimum would be zero. The diamonds are
        // then priced the cheaper way: with packs of 100 for 1 and 1000 for 5, 900 diamonds cost 5
        // and not 9.
        var skin = Cost(Configs.ItemSkinsConfig.WeaponSkins.Where(each => each.Cost > 0).Min(each => each.Cost), Diamonds);
        var shardOffers =
            from type in Enum.GetValues<InventoryType>()
            where type.IsAnyShard()
            from tier in Enumerable.Range(0, ProductIds.TimedOfferShardsTierIds.Count)
            select Describe(shards, ShardsTimedOffersSourceManager.GetOfferId(type, tier));
        // The skin offer is looked up under TimedOfferSkinId instead of the id its source returns.
        // The extra amounts are money added for goods that the reward list is not asked about.
        Offer[] offers =
        [
            .. shardOffers,
            Describe(Game.Get<PredefinedOffersSourceManager>(), (int)InventoryType.ShardAbilityShockWave),
            Describe(Game.Get<StarterPackOffersSourceManager>(), id: 0, extra: noAds),
            Describe(Game.Get<DailyTimedOfferSourceManager>(), id: 0),
            Describe(Game.Get<SkinTimedOffersSourceManager>(), id: 0, extra: skin) with
            {
                ProductId = ProductIds.TimedOfferSkinId,
            },
            new(
                ProductIds.UnderpoweredOfferId,
                Cost(Game.Get<UnderpoweredOffersManager>().GetRewards()),
                Configs.UnderpoweredOffersConfig.OfferValue
            ),
        ];

        // The badge is a percentage of the price: goods worth 30 sold for 10 reach 300, so a badge
        // of 300 passes and one of 310 fails.
        Assert.All(offers, offer => Assert.True(100 * offer.Worth / prices[offer.ProductId] >= offer.Badge, $"{offer}"));
    }

    /// <summary>What an amount costs at the rate of the smallest pack, or in a larger pack if that is cheaper.</summary>
    static double Cost(double amount, Pack[] packs) =>
        Math.Min(amount * packs[0].ByPiece, packs.Min(pack => pack.Price * Math.Max(1, amount / pack.Amount)));

    Offer Describe(TimedOfferSourceManagerBase source, int id, double extra = 0) =>
        new(source.GetProductId(id), extra + Cost(source.GetOfferRewards(id)), source.GetOfferValue(id));

    /// <summary>What the goods cost in money. Tickets have packs of their own, and everything else is priced in diamonds.</summary>
    double Cost(Currencies<SuperNumber> goods) =>
        Cost((double)goods.Resources.GetValueOrDefault(InventoryType.Vuvarur), Tickets)
        + Cost(goods.Resources.Sum(part => (double)part.Value * DiamondsFor(part.Key)), Diamonds);

    /// <summary>
    /// Gives the diamonds that one piece of a resource is worth, derived from the small store
    /// packs.
    /// </summary>
    double DiamondsFor(InventoryType type)
    {
        var (coins, shards) = (Configs.StoreCoinsConfig, Configs.StoreShardsConfig);
        var trade = Configs.TradeEventConfig.TradeRules[0];
        // The cast keeps fractions: 50 diamonds for 20 shards make 2.5 diamonds each.
        double shard = shards.SmallShardsPackDiamondPrice / (double)shards.SmallShardsCount.Compute();
        // Tickets count as zero because Cost prices them with their own packs, and another value
        // would count them twice. If 10 shards trade for 1 spectral shard, that one is worth ten
        // times a shard. Any type not named here falls to the shard rate.
        return type switch
        {
            InventoryType.Vuvarur => 0,
            InventoryType.Diamond => 1,
            InventoryType.Coin => coins.SmallCoinsPackDiamondPrice / (double)coins.SmallCoinsPackDiamondFormula.Compute(),
            InventoryType.ShardSpectral => shard * trade.QuantityFrom / trade.QuantityTo,
            _ => shard,
        };
    }

    /// <summary>
    /// Ids and amounts are matched by position, and Zip stops at the shorter list, so a surplus id
    /// or amount drops out unnoticed.
    /// </summary>
    Pack[] Packs(IEnumerable<string> ids, IEnumerable<int> amounts) => [.. ids.Zip(amounts, (id, amount) => new Pack(amount, prices[id]))];

    sealed record Pack(int Amount, double Price)
    {
        public double ByPiece => Price / Amount;
    }

    /// <summary>
    /// Worth is in the same money as the prices, Badge in percent.
    /// </summary>
    sealed record Offer(string ProductId, double Worth, int Badge);
}

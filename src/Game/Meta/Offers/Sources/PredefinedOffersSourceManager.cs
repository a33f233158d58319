/*
 * Starts a pack of shards for an item that the player can't yet afford to unlock. TryShowOffers
 * takes the first configured entry that is due and uses the shard's enum value as the offer's id;
 * the other methods turn that id back into the shard. After a purchase,
 * ShardsTimedOffersSourceManager is told, so that it can follow up with a larger pack.
 */
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers.Sources;

/// <summary>Offers the shards that unlock an item, once for each kind of shard. An offer's id is its shard's type.</summary>
sealed class PredefinedOffersSourceManager : TimedOfferSourceManagerBase
{
    /// <summary>
    /// Conditions compute to a number, 1 for yes and 0 for no, so a low threshold tells them apart
    /// without an exact comparison.
    /// </summary>
    const double Holds = 0.1;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly ShardsTimedOffersSourceManager shardsTimedOffersSourceManager = null!;

    public override bool IsEnabled => Config.Enabled;

    protected override TimedOfferType Type => TimedOfferType.Predefined;
    protected override List<TimedOfferTrigger> Triggers => Config.Triggers;

    PredefinedTimedOffersConfig Config => RemoteConfigsManager.PredefinedTimedOffersConfig;

    public override Currencies<SuperNumber> GetOfferRewards(int id) =>
        ShardOf(id) is { } shard ? Bundle(Config.OtherRewards, Config.CoinRewardFormula, shard, Config.RewardShardsCount) : new();

    public override string GetProductId(int id) => ShardOf(id) is null ? "" : ProductIds.TimedOfferPredefinedId;

    public override string GetOfferName(int id) => ShardOf(id) is { } shard ? $"{shard}_1" : NameOfUnknown(id);

    public override int GetOfferValue(int id) => Config.OfferValue;

    public override void OnPostClaimed(TimedOfferInfo offer)
    {
        // Tier 0 stands for the unlock pack, so the follow-up looks for tier 1. Clearing the
        // counter starts a new chain.
        if (Config.DoubleConversion && ShardOf(offer.Id) is { } shard)
            shardsTimedOffersSourceManager.SetPendingConversion(shard, lastTier: 0, offer.FinishTime, clearCounter: true);
    }

    public override void TryShowOffers()
    {
        // The order of the configured entries is their priority, and one call starts at most one
        // offer.
        if (HasRoom && Array.Find(Config.ConditionsPerShard, IsDue) is { } due)
            StartOffer((int)due.ShardType, Config.DurationHours);
    }

    /// <summary>
    /// The cast accepts any number, so the check is what rejects ids that aren't common shards.
    /// </summary>
    static InventoryType? ShardOf(int id) => ((InventoryType)id).IsCommonShard() ? (InventoryType)id : null;

    bool IsDue(PredefinedTimedOffersConfig.UnlockCondition entry) =>
        entry.ShardType.IsCommonShard()
        && !TimedOffersQueueManager.HasShownTimedOffer(Type, (int)entry.ShardType)
        && entry.Condition.Compute() >= Holds
        && LacksUnlockPrice(entry.ShardType);

    /// <summary>
    /// The first price is the one for unlocking. Being short of one resource is enough: with a
    /// price of 10 shards, 9 in the wallet give true and 10 give false. An item without prices
    /// gives false.
    /// </summary>
    bool LacksUnlockPrice(InventoryType shard) =>
        itemsManager.GetItemConfigByInventoryType(shard)?.Prices is [var unlock, ..]
        && unlock.Resources.Any(part => inventoryManager.Get(part.Key) < part.Value.Compute());
}

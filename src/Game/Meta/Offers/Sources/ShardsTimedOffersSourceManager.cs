/*
 * Sells shard packs tier by tier and keeps the chain of follow-up offers after a purchase.
 * PrepareOffers fills the catalogue, through which the other methods resolve an offer's id. A
 * claimed pack is noted in OfferConversionData by SetPendingConversion; the next TryShowOffers,
 * for instance on a switch to the Battle tab, uses that note up and tries the next tier. Without a
 * note, the pack goes to the first item in the order of ShardCandidates, if level and weekday
 * allow.
 */
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Meta.Offers.Sources;

/// <summary>Offers the shards for an item's next tier until midnight. After a purchase, the next larger pack can follow.</summary>
sealed class ShardsTimedOffersSourceManager : TimedOfferSourceManagerBase
{
    const int UnknownOfferValue = 100;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    /// <summary>
    /// Empty until PrepareOffers has run; until then, lookups find nothing and the methods return
    /// their fallback values.
    /// </summary>
    readonly List<Offer> catalogue = [];

    public override bool IsEnabled => Config.Enabled;

    protected override TimedOfferType Type => TimedOfferType.Shards;
    protected override List<TimedOfferTrigger> Triggers => Config.Triggers;

    ShardsTimedOffersConfig Config => RemoteConfigsManager.ShardsTimedOffersConfig;
    OfferConversionData Chain => playerDataManager.Get<OfferConversionData>();
    /// <summary>
    /// A chain lives until the finish time of the pack that was bought last.
    /// </summary>
    bool IsChainAlive => Now < Chain.LastFinishTimestamp.ToUtcDateTime();
    bool IsFollowUpPending => Chain.IsPendingConversion && IsChainAlive;

    /// <summary>
    /// Leaves two digits for the tier. A shard type with the value 7 gets 701 for index 0 and 703
    /// for index 2, so ids stay distinct for up to 99 tiers.
    /// </summary>
    public static int GetOfferId(InventoryType shardType, int tierIndex) => (int)shardType * 100 + tierIndex + 1;

    public Offer? GetOfferInfo(InventoryType shardType, int tier) => catalogue.Find(row => row.ShardType == shardType && row.Tier == tier);

    public override Currencies<SuperNumber> GetOfferRewards(int id)
    {
        if (Row(id) is not { } row)
            return new();
        // Tiers count from 1 but the table from 0.
        var tier = Config.TiersOf(row.ShardType)[row.Tier - 1];
        return Bundle(tier.OtherRewards, tier.CoinRewardFormula, row.ShardType, tier.RewardShardsCount);
    }

    public override string GetProductId(int id) => Row(id)?.ProductId ?? "";

    // The pack that unlocks the item has number 1 in its name, so these packs start at 2.
    public override string GetOfferName(int id) => Row(id) is { } row ? $"{row.ShardType}_{row.Tier + 1}" : NameOfUnknown(id);

    public override int GetOfferValue(int id) => Row(id)?.OfferValue ?? UnknownOfferValue;

    /// <summary>
    /// The counter rises above zero once a follow-up has been offered, so the first pack of a chain
    /// doesn't count as a conversion.
    /// </summary>
    public bool IsConversionOffer(TimedOfferInfo offer) => offer.Type == Type && IsChainAlive && Chain.CurrentConversionCounter > 0;

    /// <summary>
    /// The item that an offer of this shard is meant for. All drones share one shard, so <see cref="OfferConversionData"/> notes which
    /// drone is meant.
    /// </summary>
    public AItemConfig? ItemOf(InventoryType shardType) =>
        shardType == InventoryType.ShardSpectral
            ? Array.Find(itemsManager.GetItemsConfigs(), entry => entry.Type == ItemType.Drone && entry.Id == Chain.TargetDroneId).Config
        : shardType.IsCommonShard() ? itemsManager.GetItemConfigByInventoryType(shardType)
        : null;

    /// <summary>Notes which pack was bought. Another pack can follow until <paramref name="lastFinishTime"/>.</summary>
    public void SetPendingConversion(InventoryType lastShardType, int lastTier, DateTime lastFinishTime, bool clearCounter)
    {
        // This check has to come before LastFinishTimestamp is overwritten below, because
        // IsChainAlive reads the old value. An expired chain starts again from zero.
        if (clearCounter || !IsChainAlive)
            Chain.CurrentConversionCounter = 0;
        Chain.IsPendingConversion = true;
        Chain.LastShardType = lastShardType;
        Chain.LastTier = lastTier;
        Chain.LastFinishTimestamp = lastFinishTime.ToUnixTimestamp();
        playerDataManager.Save<OfferConversionData>();
    }

    public override void OnPostClaimed(TimedOfferInfo offer)
    {
        if (Config.DoubleConversion && Row(offer.Id) is { } row)
            SetPendingConversion(row.ShardType, row.Tier, offer.FinishTime, clearCounter: false);
    }

    public override void TryShowOffers()
    {
        // A follow-up has only one chance: if it can't be offered now, it is dropped.
        bool isFollowUp = IsFollowUpPending;
        // Cleared after the flag has been read into isFollowUp, since IsFollowUpPending would be
        // false from here on.
        Chain.IsPendingConversion = false;
        var offer = TimedOffersQueueManager.IsReady && HasRoom ? Choose(isFollowUp) : null;
        // Counted before the offer is added, so that IsConversionOffer can already recognise it
        // when listeners hear of the new offer.
        if (offer is not null && isFollowUp)
            Chain.CurrentConversionCounter++;
        // Saved even without an offer, because the pending flag was cleared; this also stores a
        // drone that ForNeediestItem has noted.
        playerDataManager.Save<OfferConversionData>();
        // Ends at the next midnight, so an offer that starts at 18:00 runs for six hours.
        if (offer is not null)
            TimedOffersQueueManager.AddNewTimedOffer(Type, offer.Id, Now, Now.Date.AddDays(1));
    }

    protected override void PrepareOffers()
    {
        // One limit serves all families: with three weapon rows, the fourth row of another table
        // gets no offer.
        int tiers = Math.Min(Config.WeaponTiers.Length, ProductIds.TimedOfferShardsTierIds.Count);
        foreach (var shard in Enum.GetValues<InventoryType>().Where(type => type.IsAnyShard()))
        {
            var products =
                shard == InventoryType.ShardSpectral ? ProductIds.TimedOfferShardsSpectralTierIds : ProductIds.TimedOfferShardsTierIds;
            // Index 0 becomes tier 1 and takes the first product id, so the order of rows and
            // products must match.
            foreach (var (index, tier) in Config.TiersOf(shard).Take(tiers).Index())
                catalogue.Add(new(GetOfferId(shard, index), index + 1, tier.OfferValue, shard, products[index]));
        }
    }

    protected override void OnReady()
    {
        base.OnReady();
        SignalHub.Get<OnNavBarTabChanged>().AddListener(OnTabChanged);
    }

    Offer? Row(int id) => catalogue.Find(row => row.Id == id);

    Offer? Choose(bool isFollowUp)
    {
        // When the chain has no further pack, the follow-up goes to the neediest item instead. It
        // skips the level and weekday checks.
        if (isFollowUp)
            return NextOfChain() ?? ForNeediestItem();
        return Level >= Config.MinLevelToShow && IsOneOf(Config.Days) ? ForNeediestItem() : null;
    }

    /// <summary>
    /// After the unlock pack, LastTier is 0 and this finds tier 1; after tier 2 it finds tier 3.
    /// Past the last tier, or if the item is unknown, it gives null.
    /// </summary>
    Offer? NextOfChain() => ItemOf(Chain.LastShardType) is null ? null : GetOfferInfo(Chain.LastShardType, Chain.LastTier + 1);

    Offer? ForNeediestItem()
    {
        // Just the first candidate is tried. If its level has no pack, no offer is made, even if
        // later candidates would have one.
        if (new ShardCandidates(itemsManager, inventoryManager).GetSortedItems().FirstOrDefault() is not { } item)
            return null;
        // The shared drone shard doesn't tell which drone is meant, so the id is noted here for
        // ItemOf; TryShowOffers saves it.
        if (item.ItemType == ItemType.Drone)
            Chain.TargetDroneId = item.GetId();
        return GetOfferInfo(ShardCandidates.ShardOf(item), item.GetLevel());
    }

    void OnTabChanged(NavBarTabType previous, NavBarTabType next)
    {
        // Ordinary offers don't start from here, because a pending follow-up is required.
        if (next == NavBarTabType.Battle && IsFollowUpPending)
            TryShowOffers();
    }

    public sealed record Offer(int Id, int Tier, int OfferValue, InventoryType ShardType, string ProductId);
}

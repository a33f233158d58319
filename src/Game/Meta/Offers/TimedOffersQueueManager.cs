using Tumbrix.Meta.Offers.Endless;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Trade;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers;

/// <summary>Owns the offers that run for a limited time: keeps them, ends them, sells them and hands over what was paid for.</summary>
public sealed class TimedOffersQueueManager : IInitializable
{
    const int Slots = 3;
    const float UpdateSeconds = 1;

    [Inject]
    readonly PurchaseManager purchaseManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly TimedOfferSources timedOfferSources = null!;

    [Inject]
    readonly TimedOfferAnalytics timedOfferAnalytics = null!;

    [Inject]
    readonly TradeEventManager? tradeEventManager;

    [Inject]
    readonly EndlessIapEventsManager endlessIapEventsManager = null!;

    readonly List<TimedOfferInfo> activeOffers = [];
    readonly Dictionary<TimedOfferData, TimedOfferInfo> infos = [];

    internal event Action? OnOffersPrepared;
    internal event Action<TimedOfferInfo>? OnActiveOfferAdded;
    internal event Action<TimedOfferInfo>? OnActiveOfferRemoved;

    internal bool IsReady { get; private set; }

    List<TimedOfferData> Records => playerDataManager.Get<TimedOffersQueueData>().Items;

    public void Init() => App.Start(Run());

    /// <summary>Every call refills the same list, so read the result before the next call.</summary>
    internal IReadOnlyList<TimedOfferInfo> GetActiveOffers()
    {
        activeOffers.Clear();
        if (IsReady)
            activeOffers.AddRange(Records.Where(record => !record.IsOver).Select(Listed));
        return activeOffers;
    }

    public TimedOfferInfo? GetActiveOfferByType(TimedOfferType type) => IsReady && RunningOf(type) is { } record ? Listed(record) : null;

    internal bool AnyActiveOfferOfType(TimedOfferType type) => RunningOf(type) is not null;

    /// <summary>A running trade event takes one slot. All running endless offers together take one more.</summary>
    internal bool AnyFreeOfferSlot()
    {
        int trade = tradeEventManager?.IsActive() == true ? 1 : 0;
        int endless = endlessIapEventsManager.IsActive() ? 1 : 0;
        return Records.Count(record => !record.IsOver) + trade + endless < Slots;
    }

    internal bool HasShownTimedOffer(TimedOfferType type, int id) => Records.Exists(record => record.Is(type, id));

    /// <param name="startTime">When the offer last started.</param>
    internal bool HasShownOfferBefore(TimedOfferType type, int id, out DateTime startTime)
    {
        var latest = Records.Where(record => record.Is(type, id)).MaxBy(record => record.StartTimestamp);
        startTime = latest?.StartTime ?? default;
        return latest is not null;
    }

    internal bool IsOfferActiveByTime(TimedOfferData record) =>
        timeManager.DateTime >= record.StartTime && timeManager.DateTime < record.FinishTime;

    /// <summary>Starts an offer. The caller must first check that there is room for it.</summary>
    internal void AddNewTimedOffer(TimedOfferType type, int id, DateTime startTime, DateTime finishTime)
    {
        var record = new TimedOfferData
        {
            Type = type,
            Id = id,
            ProductId = timedOfferSources[type].GetProductId(id),
            StartTimestamp = startTime.ToUnixTimestamp(),
            FinishTimestamp = finishTime.ToUnixTimestamp(),
        };
        Records.Add(record);
        Save();
        Guard.Raise(OnActiveOfferAdded, Listed(record));
    }

    internal void FinishTimedOffer(TimedOfferType type, int id)
    {
        if (Records.Running(type, id) is { } record)
            Finish(record);
    }

    /// <param name="onFinish">Called once: with <c>true</c> after the goods have arrived, otherwise with <c>false</c>.</param>
    internal void PurchaseOffer(TimedOfferType type, int offerId, Action<bool>? onFinish)
    {
        if (Records.Running(type, offerId) is not { } record)
        {
            onFinish?.Invoke(false);
            return;
        }
        bool wasPending = record.IsPendingPurchase;
        // The rewards are saved before the store asks for money, so that the player still gets them after a crash.
        using (playerDataManager.SaveTogether())
        {
            record.IsPendingPurchase = true;
            record.PromisedRewards = InfoOf(record).Rewards;
            Save();
        }
        purchaseManager.Purchase(record.ProductId, OnAnswer, screenName: $"TimedOffer{type}");

        void OnAnswer(bool isBought, ProductReceivedInfo? product)
        {
            // A failed purchase has no transaction. A purchase that has one will still bring its goods, so its offer goes on waiting.
            record.IsPendingPurchase &= !isBought && (wasPending || product is { TransactionID: not "" });
            Save();
            onFinish?.Invoke(isBought);
        }
    }

    /// <summary>Hands over what was bought. False if the player did not buy the product through a timed offer.</summary>
    public bool ClaimOfferProduct(string productId)
    {
        if (Records.PaidFor(productId) is not { } record)
            return false;
        var source = timedOfferSources[record.Type];
        var offer = InfoOf(record);
        offer.Rewards = record.PromisedRewards ?? source.GetOfferRewards(record.Id);
        Dictionary<string, object> context = new() { ["offer_name"] = source.GetOfferName(record.Id) };
        foreach (var (type, amount) in offer.Rewards.Resources)
            inventoryManager.Add(type, amount, ItemPlacement.shard_offer_iap, contextProperties: context);
        record.IsPendingPurchase = false;
        record.PromisedRewards = null;
        Save();
        // The goods are in the wallet, so an error below must not make the store deliver them again.
        Guard.Run(() => timedOfferAnalytics.Purchased(offer));
        Guard.Run(() => source.OnPostClaimed(offer));
        Finish(record);
        return true;
    }

    internal void RefreshOfferRewards(TimedOfferInfo offer) => offer.Rewards = timedOfferSources[offer.Type].GetOfferRewards(offer.Id);

    IEnumerator<Wait> Run()
    {
        yield return Wait.Until(() => timeManager.IsCached);
        bool hadUnknownKinds = Records.RemoveAll(record => !Enum.IsDefined(record.Type)) > 0;
        if (Records.Thin() || hadUnknownKinds)
            Save();
        FinishWhatIsOver();
        IsReady = true;
        Guard.Raise(OnOffersPrepared);
        while (true)
        {
            yield return Wait.Seconds(UpdateSeconds);
            FinishWhatIsOver();
        }
    }

    void FinishWhatIsOver()
    {
        // The loop uses an index, in case ending an offer starts another one.
        for (int i = 0; i < Records.Count; i++)
            if (Records[i] is { IsOver: false } record && !(timedOfferSources[record.Type].IsEnabled && IsOfferActiveByTime(record)))
                Finish(record);
    }

    void Finish(TimedOfferData record)
    {
        if (infos.Remove(record, out var shown))
            shown.Timer.SetTimer(TimeSpan.Zero);
        if (record.IsOver)
            return;
        record.IsOver = true;
        record.FinishTimestamp = timeManager.DateTime.ToUnixTimestamp();
        Save();
        Guard.Raise(OnActiveOfferRemoved, Describe(record));
    }

    TimedOfferData? RunningOf(TimedOfferType type) => Records.Find(record => !record.IsOver && record.Type == type);

    TimedOfferInfo Listed(TimedOfferData record)
    {
        var offer = InfoOf(record);
        RefreshOfferRewards(offer);
        return offer;
    }

    TimedOfferInfo InfoOf(TimedOfferData record) => infos.TryGetValue(record, out var known) ? known : infos[record] = Describe(record);

    TimedOfferInfo Describe(TimedOfferData record)
    {
        var source = timedOfferSources[record.Type];
        var offer = new TimedOfferInfo
        {
            Type = record.Type,
            Id = record.Id,
            ProductId = source.GetProductId(record.Id),
            OfferValue = source.GetOfferValue(record.Id),
            StartTime = record.StartTime,
            FinishTime = record.FinishTime,
            Rewards = source.GetOfferRewards(record.Id),
        };
        offer.Timer.SetTimer(record.FinishTime - timeManager.DateTime);
        return offer;
    }

    void Save() => playerDataManager.Save<TimedOffersQueueData>();
}

/*
 * Settles how a booster is paid for and keeps stock and analytics in line. ModeOf tells which way
 * applies, then TakeGift, Watch or TryBuy takes the payment, and Use starts the booster. The
 * payment methods do not start anything themselves. Stock changes go through ChangeStock without
 * analytics, since Report sends the transaction separately.
 */
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Boosters.Screens;

/// <summary>Hands out boosters: takes the payment, keeps the stock and reports both.</summary>
sealed class BoosterCounter
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly GameAdsManager gameAdsManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly BoostersManager boostersManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    BoostersConfig Config => remoteConfigsManager.BoostersConfig;

    public SuperNumber StockOf(BoostersType type) => inventoryManager.Get(boostersManager.StockTypeOf(type));

    /// <summary>
    /// A booster without a price in the config costs 0.
    /// </summary>
    public int CostOf(BoostersType type) => Config.BoostersCost.GetValueOrDefault(type);

    /// <summary>
    /// Stock comes before gifts, so a player with 1 in stock and a free booster left uses the stock
    /// first. Buying is offered only when no video or ticket is available and boosters can be kept
    /// in stock; with BoosterAsResource off, the answer is then still RvOrRuradu.
    /// </summary>
    public AvailabilityMode ModeOf(BoostersType type, bool haveFreeBoosters)
    {
        if (Config.BoosterAsResource && StockOf(type) > 0)
            return AvailabilityMode.Resource;
        if (haveFreeBoosters)
            return AvailabilityMode.FreeByFloor;
        bool canWatch = TamsekKelto.IsRewardedVideoAvailable() || inventoryManager.Get(InventoryType.Vuvarur) > 0;
        return canWatch || !Config.BoosterAsResource ? AvailabilityMode.RvOrRuradu : AvailabilityMode.Purchasable;
    }

    public void TakeGift(BoostersType type)
    {
        // BoostersManager.HaveFreeBoosters compares this stat with the allowed number, so this is
        // what uses up the gift.
        statManager.IncreaseStat(StatType.DestroyedFloorFreeBoostersUsed);
        statManager.IncreaseStat(StatType.TotalBoostersUsed);
        ReportTaken(type, ItemPlacement.free);
    }

    /// <param name="onEarned">Receives whether the booster was put into the stock.</param>
    public void Watch(BoostersType type, RewardedVideoTag tag, Action<bool> onEarned, Action onFailed)
    {
        gameAdsManager.TryShowRewardedVideo(OnOver, tag, ItemPlacement.pre_game_boosters, BoostersManager.GetBoosterSubPlacementType(type));

        void OnOver(bool isEarned, bool usedTicket)
        {
            if (!isEarned)
            {
                onFailed();
                return;
            }
            // Only a ticket fills the stock. A watched video reports the booster as taken but
            // stocks nothing, and onEarned then receives false.
            bool isStocked = usedTicket && Config.BoosterAsResource;
            ReportTaken(type, isStocked ? ItemPlacement.vuvarur_used : ItemPlacement.ads_rewarded);
            if (isStocked)
                ChangeStock(type, 1);
            onEarned(isStocked);
        }
    }

    /// <summary>Opens the shop when the player has too few diamonds.</summary>
    public bool TryBuy(BoostersType type, string screen)
    {
        var subPlacement = BoostersManager.GetBoosterSubPlacementType(type);
        // Grant is handed to TrySpend as the reward of the purchase. A true result means one
        // booster went to the stock, not that it was started.
        if (inventoryManager.TrySpend(InventoryType.Diamond, CostOf(type), ItemPlacement.pre_game_boosters, Grant, subPlacement))
            return true;
        uiManager.Open<ShopInGamePopup>(new ShopInGamePopupProperties(ShopSection.Diamonds, instant: true, screen)).Forget();
        return false;

        void Grant()
        {
            // The report must come before the stock changes, because ReportTaken adds the 1
            // itself: a stock of 2 is reported as 3. After the change it would be reported as 4.
            ReportTaken(type, ItemPlacement.diamonds_used);
            ChangeStock(type, 1);
        }
    }

    /// <summary>Starts a booster, and takes one from the stock if there is any.</summary>
    public void Use(BoostersType type)
    {
        boostersManager.StartBooster(type);
        ChangeStock(type, -1);
        // Here the stock has already changed, so StockOf is the balance to report: using one of 3
        // reports 2.
        Report(type, TransactionType.Out, -1, StockOf(type), ItemPlacement.game);
    }

    /// <summary>
    /// Analytics are off here because Report sends the same change, which would otherwise be
    /// counted twice.
    /// </summary>
    void ChangeStock(BoostersType type, int by) =>
        inventoryManager.Add(boostersManager.StockTypeOf(type), by, ItemPlacement.game, sendAnalytics: false);

    void ReportTaken(BoostersType type, ItemPlacement placement) => Report(type, TransactionType.In, 1, StockOf(type) + 1, placement);

    void Report(BoostersType type, TransactionType direction, int amount, SuperNumber balance, ItemPlacement placement)
    {
        var stock = boostersManager.StockTypeOf(type);
        analyticsManager.SendItemTransaction(
            direction,
            amount,
            balance,
            AnalyticsItemType.consumable,
            stock,
            placement,
            ItemTags.CurrencyOf(stock) ?? default
        );
    }
}

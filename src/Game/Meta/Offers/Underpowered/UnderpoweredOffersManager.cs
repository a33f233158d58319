/*
 * Decides when to offer the pack, fixes its rewards and hands them over. Init starts listening for
 * UI changes, and a lost level followed by the menu leads through CanShowOffer and
 * TryShowOfferPopup to OpenPopup, which opens the screen and records the offer. The popup then
 * calls PurchaseOffer, which saves the promised rewards before the store is asked, and
 * ClaimOfferProduct later pays out that promise. The saved history limits how often the offer
 * returns.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Meta.Offers.Underpowered;

/// <summary>Offers a pack to a player who has lost a level with items that are too weak for it.</summary>
public sealed class UnderpoweredOffersManager : IInitializable
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly PopupQueueManager popupQueueManager = null!;

    [Inject]
    readonly PurchaseManager purchaseManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly UnderpoweredUpgradesManager underpoweredUpgradesManager = null!;

    /// <summary>
    /// The rewards on the popup that was opened last, so that the promise matches what the player
    /// saw. Null until OpenPopup has run in this session.
    /// </summary>
    Currencies<SuperNumber>? shownRewards;

    UnderpoweredOffersConfig Config => remoteConfigsManager.UnderpoweredOffersConfig;
    UnderpoweredOffersData Data => playerDataManager.Get<UnderpoweredOffersData>();
    double Now => timeManager.DateTime.ToUnixTimestamp();

    public void Init()
    {
        // Both switches are read only here, so turning a config on or off later doesn't add or
        // remove the listener.
        if (!remoteConfigsManager.UnderpoweredUpgradesConfig.IsEnabled || !Config.IsEnabled)
            return;
        // The condition is always false, so the popup opens only when this class asks for it
        // through TryShowOfferPopup.
        popupQueueManager.RegisterPopup<UnderpoweredOfferPopup>("UNDERPOWERED_OFFER", canOpen: () => false);
        signalHub.Get<UIStateChanged>().AddListener(OnUIStateChanged);
    }

    internal bool CanShowOffer()
    {
        if (levelManager.LevelNumber < Config.MinLevelToShow || !IsAnyItemLagging())
            return false;
        // Newest first. No more than DailyLimit entries are needed, because the count below is
        // only compared with that limit.
        var recent = Data.OffersHistory.OrderByDescending(offer => offer.Timestamp).Take(Config.DailyLimit).ToList();
        // With no earlier offer the pack may be shown at once. Otherwise all three limits must
        // hold. With the defaults, an offer made 40 minutes ago at level 10 blocks another at
        // level 12, since 2 is less than 3, but not at level 13, provided that fewer than 5 offers
        // were made in the last day.
        return recent is not [var newest, ..]
            || (
                Now - newest.Timestamp >= Config.MinDelayBetweenMinutes * TimeSpan.SecondsPerMinute
                && levelManager.LevelNumber - newest.Level >= Config.MinLevelsBetween
                && recent.Count(IsOfTheLastDay) < Config.DailyLimit
            );
    }

    internal void TryShowOfferPopup() => popupQueueManager.TryOpenPopupImmediately<UnderpoweredOfferPopup>(OpenPopup);

    /// <summary>
    /// Worked out anew at each call, so two calls can differ once the level or the config has
    /// changed. That is why the shown rewards are kept in shownRewards.
    /// </summary>
    internal Currencies<SuperNumber> GetRewards() =>
        new()
        {
            Resources = { [InventoryType.Diamond] = Config.DiamondRewardAmount, [InventoryType.Coin] = Config.CoinRewardFormula.Compute() },
        };

    internal void PurchaseOffer(string productId, Action<bool>? onFinish)
    {
        // The rewards are saved now, because the coins depend on the level and the store may deliver much later.
        using (playerDataManager.SaveTogether())
        {
            // The shown rewards come first. Working them out again is only for a purchase that
            // didn't start from OpenPopup.
            Data.PromisedRewards = shownRewards ?? GetRewards();
            playerDataManager.Save<UnderpoweredOffersData>();
        }
        purchaseManager.Purchase(productId, (isBought, _) => onFinish?.Invoke(isBought), screenName: nameof(UnderpoweredOfferPopup));
    }

    /// <summary>
    /// Pays the saved promise, or rewards worked out now if there is none. It doesn't use
    /// shownRewards, which is lost when the game restarts.
    /// </summary>
    public void ClaimOfferProduct()
    {
        foreach (var (type, amount) in (Data.PromisedRewards ?? GetRewards()).Resources)
            inventoryManager.Add(type, amount, ItemPlacement.underpowered_offer);
        // Cleared after paying, so that a later claim can't pay out this promise again.
        Data.PromisedRewards = null;
        playerDataManager.Save<UnderpoweredOffersData>();
    }

    /// <summary>Notes that the offer is being shown.</summary>
    internal void SaveOfferToData()
    {
        // Old entries go only when a new one is about to be added, so the newest offer always
        // stays for the delay and level checks, even when it is more than a day old.
        Data.OffersHistory.RemoveAll(offer => !IsOfTheLastDay(offer));
        Data.OffersHistory.Add(new() { Timestamp = Now, Level = levelManager.LevelNumber });
        playerDataManager.Save<UnderpoweredOffersData>();
    }

    /// <summary>
    /// A sliding window of 86400 seconds, not a calendar day.
    /// </summary>
    bool IsOfTheLastDay(UnderpoweredOffersData.Offer offer) => Now - offer.Timestamp <= TimeSpan.SecondsPerDay;

    bool IsAnyItemLagging()
    {
        // The statuses must be refreshed first, or the check would judge the items by an earlier
        // state.
        underpoweredUpgradesManager.RefreshCurrentUnderpoweredStatuses();
        return underpoweredUpgradesManager.CurrentStatuses.Values.Any(status =>
            status is UnderpoweredItemStatus.Underpowered or UnderpoweredItemStatus.Insufficient
        );
    }

    void OnUIStateChanged(UIState? previous, UIState next)
    {
        // Only the step from a lost level's finish straight to the menu counts. Winning, or
        // passing through another state on the way, brings no offer.
        if (previous is GameplayUIState { CurrentState: FinishUIState { IsWin: false } } && next is MenuUIState && CanShowOffer())
            TryShowOfferPopup();
    }

    void OpenPopup()
    {
        // One object serves both the popup and the later promise, so the two can't differ.
        shownRewards = GetRewards();
        var properties = new UnderpoweredOfferPopupProperties
        {
            ProductId = ProductIds.UnderpoweredOfferId,
            OfferValue = Config.OfferValue,
            Rewards = shownRewards,
        };
        uiManager.Open<UnderpoweredOfferPopup>(properties).Forget();
        // Counts the offer as soon as its opening is requested, without waiting for the screen to
        // load.
        SaveOfferToData();
    }
}

/*
 * Keeps the saved membership in step with the store and decides when a payout is due. Init starts
 * it, and Listen then sends the store's signals to CheckForMembership, which saves the answer and
 * grants or takes back the perks. Whether a payout is due follows from the saved time of the last
 * one: it is due from the next local midnight on. Both a tap and an automatic offer end in
 * OpenRewardPopup, whose routine waits for a fitting moment, and the popup then calls
 * ClaimNewRewards.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Subscription.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Nesting;
using Tumbrix.Ui.Shared.Queueing;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Subscription;

/// <summary>
/// The weekly subscription: whether the player is a member, and the payout for members, which can be claimed once on each local day.
/// </summary>
public sealed class SubscriptionManager : IInitializable
{
    const string ProductId = ProductIds.SubscriptionWeekProductId;
    const float AnswerDelay = 0.5f;
    /// <summary>
    /// Counted from the end of AnswerDelay if there is a callback: the perks then come 0.5 + 1.75 =
    /// 2.25 seconds after the purchase is answered, otherwise after 1.75.
    /// </summary>
    const float PerksDelay = 1.75f;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly UiPreloader uiPreloader = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly PurchaseManager purchaseManager = null!;

    [Inject]
    readonly PopupQueueManager popupQueueManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly MembershipPerks membershipPerks = null!;

    /// <summary>
    /// Remembered from TryOpenPopup, so that a purchase can name the screen from which the offer
    /// was opened.
    /// </summary>
    string previousScreenName = "";
    /// <summary>
    /// The one routine that waits to show the payout. A newer request replaces it, so that two
    /// can't open the popup twice.
    /// </summary>
    Routine? rewardPopupRoutine;
    /// <summary>
    /// Runs from a successful answer until Welcome. OnPurchaseCompleted checks it to avoid
    /// welcoming the member early.
    /// </summary>
    Sequence welcome;

    internal bool Initialized { get; private set; }

    /// <summary>Counts down to the next payout.</summary>
    public SelfUpdatingTimer NextRewardTimer { get; } = new();
    public bool IsSubscriptionActive => Data.SubscriptionActive;
    /// <summary>
    /// The limit itself is not enough: with a limit of 15, level 16 is the first that passes.
    /// </summary>
    internal bool IsMinLevelPassed => levelManager.LevelNumber > Config.UnlockAfterLevel;
    internal bool CanShowInShop => levelManager.LevelNumber > Config.UnlockInShopAfterLevel;

    /// <summary>
    /// False as long as the first play has not been recorded.
    /// </summary>
    internal bool IsDayPassed =>
        statManager.HasStat(StatType.FirstPlayTimestamp)
        && timeManager.HoursSince(statManager.GetStat(StatType.FirstPlayTimestamp)) >= Config.UnlockAfterHours;

    SubscriptionConfig Config => remoteConfigsManager.SubscriptionConfig;
    SubscriptionData Data => playerDataManager.Get<SubscriptionData>();
    /// <summary>
    /// Zero or negative once the payout is due. A saved time of 0 lies in 1970, so a new member can
    /// claim at once.
    /// </summary>
    TimeSpan TimeToPayout => UntilMidnightAfter(Data.LastSubscriptionPayoutTime.ToUtcDateTime());
    bool IsPayoutDue => GetSubscriptionPanelStatus() == SubscriptionPanelStatus.Claimable;

    public void Init()
    {
        // Has to be set before Listen runs, because CheckForMembership returns at once without it.
        Initialized = true;
        RemoveOldSkinsOnce();
        popupQueueManager.RegisterPopup<SubscriptionPopup>("SUBSCRIPTION_POPUP", MayGreet);
        NextRewardTimer.SetTimer(TimeToPayout);
        uiPreloader.RunWhenReady(Listen);
    }

    /// <summary>Asks the store whether the player is a member. Until the store answers, its last answer holds.</summary>
    public void CheckForMembership()
    {
        if (!Initialized)
            return;
        // Before the purchase manager is ready, the saved membership is kept as it is.
        if (purchaseManager.Initialized)
            SetMember(TamsekKelto.IsSubscribed(ProductId));
        // A saved membership is enough for the perks, but they are taken back only once the
        // purchase manager is ready. Otherwise a slow start of the store could cost a member the
        // perks.
        if (IsSubscriptionActive)
            Welcome();
        else if (purchaseManager.Initialized)
            membershipPerks.TakeBack();
    }

    /// <summary>
    /// The cases are tried in order, so a player without a membership is NoActive even if the time
    /// to the payout has run out.
    /// </summary>
    internal SubscriptionPanelStatus GetSubscriptionPanelStatus() =>
        !IsSubscriptionActive ? SubscriptionPanelStatus.NoActive
        : TimeToPayout <= TimeSpan.Zero ? SubscriptionPanelStatus.Claimable
        : SubscriptionPanelStatus.WaitNext;

    internal Currencies<string> GetNewSubscriptionRewards() => Config.DailyRewards;

    internal string GetPriceForSubscription() => Initialized ? TamsekKelto.GetLocalizedProductPrice(ProductId) : "";

    /// <summary>
    /// Counts from now and not from the last payout, so it is above zero even while a payout is
    /// waiting. At 22:30 local time it gives 1 hour 30 minutes.
    /// </summary>
    internal TimeSpan GetNextRewardTime() => UntilMidnightAfter(timeManager.DateTime);

    /// <summary>Opens the offer or the payout, or says why there is neither.</summary>
    public bool TryOpenPopup(string parentScreenName)
    {
        // Either condition alone unlocks the offer here, while MayGreet asks for both before the
        // offer comes up by itself.
        if (!IsSubscriptionActive && !IsDayPassed && !IsMinLevelPassed)
            return Refuse("SUBSCRIPTION_LOCKED");
        previousScreenName = parentScreenName;
        if (!IsSubscriptionActive)
            uiManager.Open<SubscriptionPopup>().Forget();
        else if (IsPayoutDue)
            OpenRewardPopup(isAskedFor: true);
        else
            return Refuse(Network.IsReachable ? "SUBSCRIPTION_WAIT_TOMORROW" : "NO_INTERNET_KEY");
        return true;
    }

    /// <param name="onComplete">Called with whether the player has bought the subscription.</param>
    internal void OnPurchaseSubscription(Action<bool>? onComplete) =>
        purchaseManager.Purchase(
            ProductId,
            (isBought, _) => OnPurchaseAnswered(isBought, onComplete),
            screenName: nameof(SubscriptionPopup),
            parentScreenName: previousScreenName
        );

    /// <summary>Pays the daily reward. Returns false if no payout is due.</summary>
    internal bool ClaimNewRewards()
    {
        // After a claim the time to the payout is above zero until midnight, so a second call on
        // the same day stops here.
        if (!IsPayoutDue)
            return false;
        // Both scopes last until the method returns, so they span the additions, the new payout
        // time and the save.
        using var oneWrite = playerDataManager.SaveTogether();
        using var once = inventoryManager.OnceForDate($"{ItemPlacement.subscripton} {timeManager.LocalDay:d}");
        foreach (var (type, amount) in Config.DailyRewards.ToSuperNumber().Resources)
            inventoryManager.Add(type, amount, ItemPlacement.subscripton);
        // Must come before SetTimer, because TimeToPayout is computed from this value.
        Data.LastSubscriptionPayoutTime = timeManager.DateTime.ToUnixTimestamp();
        playerDataManager.Save<SubscriptionData>();
        NextRewardTimer.SetTimer(TimeToPayout);
        return true;
    }

    /// <summary>
    /// Takes the local date of the given moment, goes to the start of the next day and subtracts
    /// the local time of now. For a payout at 14:00 this gives 2 hours 30 minutes at 21:30, and
    /// minus 5 minutes at 00:05 on the next day.
    /// </summary>
    TimeSpan UntilMidnightAfter(DateTime utc) => Clock.ToLocal(utc).Date.AddDays(1) - Clock.ToLocal(timeManager.DateTime);

    /// <summary>
    /// The store is asked only after the purchase manager is ready, and both its answer and the
    /// saved one must say that there is no membership.
    /// </summary>
    bool MayGreet() =>
        IsDayPassed && IsMinLevelPassed && purchaseManager.Initialized && !TamsekKelto.IsSubscribed(ProductId) && !IsSubscriptionActive;

    void Listen()
    {
        TamsekKelto.SubscriptionsRefreshed += CheckForMembership;
        signalHub.Get<OnIAPProductsListChangedSignal>().AddListener(CheckForMembership);
        signalHub.Get<PurchaseCompleted>().AddListener(OnPurchaseCompleted);
        CheckForMembership();
        App.Start(OfferPayoutsAtMidnight());
    }

    /// <summary>Offers the next payout also to a member who leaves the game open over midnight.</summary>
    IEnumerator<Wait> OfferPayoutsAtMidnight()
    {
        while (true)
        {
            // Waits for a claim first. Without this step, an unclaimed payout would pass the
            // second wait again and again and bring the popup back each time.
            yield return Wait.Until(() => TimeToPayout > TimeSpan.Zero);
            yield return Wait.Until(() => TimeToPayout <= TimeSpan.Zero && Network.IsReachable);
            CheckForMembership();
        }
    }

    /// <summary>Handles a purchase that arrives after the player has stopped waiting for it.</summary>
    void OnPurchaseCompleted(string productId)
    {
        // While the welcome sequence runs, it will call Welcome itself.
        if (productId == ProductId && !welcome.IsActive)
            CheckForMembership();
    }

    void OnPurchaseAnswered(bool isBought, Action<bool>? onComplete)
    {
        if (!isBought)
        {
            onComplete?.Invoke(false);
            return;
        }
        // Saved before any delay, so that the shops already find an active membership when
        // RefreshShops updates them.
        SetMember(true);
        welcome = Tween.Sequence().OnRealTime();
        if (onComplete is not null)
            welcome.AppendInterval(AnswerDelay).AppendCallback(() => onComplete(true));
        welcome.AppendInterval(PerksDelay).AppendCallback(RefreshShops).AppendCallback(Welcome);
    }

    void SetMember(bool isMember)
    {
        // Membership is checked on many signals, so only a change is written to the save.
        if (Data.SubscriptionActive == isMember)
            return;
        Data.SubscriptionActive = isMember;
        playerDataManager.Save<SubscriptionData>();
    }

    void RemoveOldSkinsOnce()
    {
        // If the store reports no subscription, the flag stays unset and the next Init asks again.
        if (Data.OldSubscritionSkinsRemoved || !TamsekKelto.IsSubscribed(ProductId))
            return;
        membershipPerks.RemoveSkins();
        Data.OldSubscritionSkinsRemoved = true;
        playerDataManager.Save<SubscriptionData>();
    }

    void RefreshShops()
    {
        // A shop that does not exist or is not visible is skipped.
        if (uiManager.GetScreen<StorePanel>() is { IsVisible: true } store)
            store.UpdateShopTab();
        if (uiManager.GetScreen<ShopInGamePopup>() is { IsVisible: true } shop)
            shop.UpdateShopTab();
    }

    void Welcome()
    {
        // Runs on each check that finds a member, not just after a purchase.
        membershipPerks.Grant();
        if (IsPayoutDue)
            OpenRewardPopup(isAskedFor: false);
    }

    /// <summary>
    /// An offline player gets a message instead of the popup, and a routine that is already waiting
    /// goes on.
    /// </summary>
    void OpenRewardPopup(bool isAskedFor)
    {
        if (!Network.IsReachable)
        {
            Refuse("NO_INTERNET_KEY");
            return;
        }
        App.Stop(rewardPopupRoutine);
        rewardPopupRoutine = App.Start(ShowPayoutInTheMenu(isAskedFor));
    }

    IEnumerator<Wait> ShowPayoutInTheMenu(bool isAskedFor)
    {
        // The popup waits until the game has tried to get a server's time, because the device's clock could be a day ahead.
        yield return Wait.Until(() =>
            timeManager.IsCached
            && uiManager.IsVisible<NavBarPanel>()
            && !IsOfferOnScreen()
            && (isAskedFor || !(popupQueueManager.IsPopupInFront || FreeRoom.IsCelebrating))
        );
        // Checked again, because the wait has no time limit and the payout may have been claimed
        // or the membership may have ended meanwhile.
        if (IsPayoutDue)
            uiManager.Open<SubscriptionRewardPopup>().Forget();
    }

    bool IsOfferOnScreen() => uiManager.IsVisible<SubscriptionPopup>() || uiManager.IsShown<SubscriptionPopup>();

    /// <summary>
    /// Returns false, so that a caller can show the reason and report the failure in one statement.
    /// </summary>
    bool Refuse(string key)
    {
        TinyMessageUtils.ShowTinyMessage(uiManager, Localization.GetTranslation(key));
        return false;
    }
}

/// <summary>Where a player stands with the subscription.</summary>
enum SubscriptionPanelStatus
{
    NoActive = 0,
    WaitNext = 1,
    Claimable = 2,
}

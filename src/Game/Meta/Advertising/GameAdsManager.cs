using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Advertising.Screens;
using Tumbrix.Meta.Offers;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Subscription;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Advertising;

/// <summary>Shows interstitials, and lets the player pay for a reward with a ticket or a video.</summary>
public sealed class GameAdsManager : IInitializable, ITickable
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly PlaytimeManager playtimeManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly SubscriptionManager subscriptionManager = null!;

    [Inject]
    readonly AdsExplainingController? adsExplainingController;

    [Inject]
    readonly PreLevelStarterPackController? preLevelStarterPackController;

    double interstitialTimeOut;
    int currentCooldown;
    double sessionStartTime;
    bool hasShownFirstInterstitialInSession;

    /// <summary>Whether the player bought something at a time when any purchase removed the adverts.</summary>
    public bool ShouldDisableAds => Purchases is { BoughtAnyProductWhileNoAdsAfterAnyPurchaseWasActive: true, ChargedProducts.Count: > 0 };

    /// <summary>Whether a grace period is running: the one for new players, or the one after each start.</summary>
    internal bool SkipInters => IsInstallGracePeriodActive || IsSessionGracePeriodActive();

    AdsConfig Config => remoteConfigsManager.AdsConfig;
    PurchaseData Purchases => playerDataManager.Get<PurchaseData>();
    bool IsInstallGracePeriodActive => Config.EnableFSGracePeriod && !playerDataManager.Get<AdsData>().IsInterGradePeriodOver;

    public void Init()
    {
        playtimeManager.OnPlaytimeUpdated += OnPlaytimeUpdated;
        signalHub.Get<LevelCompleteSignal>().AddListener((_, _) => UpdateInterstitialCooldown());
        signalHub.Get<PurchaseCompleted>().AddListener(_ => UpdateInterstitialCooldown());
        signalHub.Get<SubscriptionRefreshedSignal>().AddListener(UpdateInterstitialCooldown);
        sessionStartTime = Time.RealNow;
        RestartCooldown();
        TamsekKelto.SubscribeOnInitFinishedEvent(_ => Refresh());
    }

    public void Tick()
    {
        if (interstitialTimeOut > 0)
            interstitialTimeOut -= Time.RealDelta;
    }

    /// <summary>Turns adverts off for good if the player's purchases have earned that.</summary>
    public void Refresh()
    {
        if (TamsekKelto.IsIAPPremium() || !ShouldDisableAds)
            return;
        TamsekKelto.EnablePremium();
        signalHub.Get<NoAdsBoughtSignal>().Dispatch();
    }

    internal bool IsPayingUser() => Purchases.ChargedProducts.Count > 0 || subscriptionManager.IsSubscriptionActive;

    internal FSSegmentConfig? GetFSSegmentConfig() => Config.SegmentFor(levelManager.LevelNumber, IsPayingUser());

    internal int GetActiveInterstitialCooldown() => GetFSSegmentConfig()?.CooldownSeconds ?? Config.FSTimeout;

    internal bool IsSessionGracePeriodActive() => Time.RealNow - sessionStartTime < GetFSSegmentConfig()?.SessionGracePeriod;

    /// <summary>The first interstitial after a start doesn't wait for the cooldown.</summary>
    public bool ShouldSkipInterstitial() =>
        (hasShownFirstInterstitialInSession && interstitialTimeOut > 0) || SkipInters || ShouldDisableAds;

    /// <summary>Calls back with whether an interstitial was shown.</summary>
    public void TryShowInterstitialVideo(Action<bool>? onComplete)
    {
        if (ShouldSkipInterstitial() || !TamsekKelto.IsInterstitialAvailable())
            Guard.Raise(onComplete, false);
        else if (
            adsExplainingController?.TryShowPopupBeforeInterstitial(GoOn) != true
            && preLevelStarterPackController?.TryShowOnInterstitial(() => GoOn(true)) != true
        )
            TamsekKelto.ShowInterstitial(isShown => OnInterstitialOver(isShown, onComplete));

        void GoOn(bool agreed)
        {
            if (agreed)
                TryShowInterstitialVideo(onComplete);
            else
                Guard.Raise(onComplete, false);
        }
    }

    /// <summary>Spends a ticket if the player holds one, and shows a video otherwise.</summary>
    /// <param name="onComplete">Called with whether the reward was earned, and whether a ticket paid for it.</param>
    /// <param name="placement">Reported when a ticket is spent, like the next two parameters.</param>
    public void TryShowRewardedVideo(
        Action<bool, bool>? onComplete,
        RewardedVideoTag rvTag,
        ItemPlacement placement,
        ItemSubPlacement subPlacement = ItemSubPlacement.none,
        Dictionary<string, object>? contextProperties = null
    )
    {
        if (
            inventoryManager.TrySpend(
                InventoryType.Vuvarur,
                1,
                placement,
                () => Answer(isEarned: true, usedTicket: true),
                subPlacement,
                contextProperties
            )
        )
        {
            // The button stays enabled, but a double click must not spend a second ticket.
            DoubleClick.IgnoreSecond();
            return;
        }
        if (TamsekKelto.IsRewardedVideoAvailable())
            TamsekKelto.ShowRewardedVideo(isWatched => Answer(isWatched, usedTicket: false), rvTag.ToString());
        else
        {
            TellThatNoVideoIsReady();
            Answer(isEarned: false, usedTicket: false);
        }

        void Answer(bool isEarned, bool usedTicket)
        {
            // The cooldown restarts before the callback, because the callback may ask for an interstitial right away.
            if (isEarned && Config.SetFSTimeoutAfterRV)
                RestartCooldown();
            Guard.Run(() => onComplete?.Invoke(isEarned, usedTicket));
            if (isEarned && !usedTicket)
                signalHub.Get<FinishRewarded>().Dispatch();
        }
    }

    /// <summary>
    /// If the player belongs to another segment now, the running wait changes by the difference between the two cooldowns.
    /// </summary>
    internal void UpdateInterstitialCooldown()
    {
        var cooldown = GetActiveInterstitialCooldown();
        interstitialTimeOut += cooldown - currentCooldown;
        currentCooldown = cooldown;
    }

    void RestartCooldown() => interstitialTimeOut = currentCooldown = GetActiveInterstitialCooldown();

    void OnInterstitialOver(bool isShown, Action<bool>? onComplete)
    {
        if (isShown)
        {
            hasShownFirstInterstitialInSession = true;
            RestartCooldown();
        }
        Guard.Raise(onComplete, isShown);
        if (!isShown)
            return;
        signalHub.Get<FinishInterstitial>().Dispatch();
        adsExplainingController?.TryShowPopupAfterInterstitial();
    }

    void TellThatNoVideoIsReady()
    {
        hapticsController.PlayDeny();
        if (Network.IsReachable)
            uiManager.Open<RewardedVideoLoadingPopup>().Forget();
        else
            TinyMessageUtils.ShowTinyMessage(uiManager, Localization.GetTranslation("NO_INTERNET_KEY"));
    }

    void OnPlaytimeUpdated(double playtime)
    {
        if (!IsInstallGracePeriodActive)
            return;
        var data = playerDataManager.Get<AdsData>();
        data.TimeWithoutInters = (float)playtime;
        analyticsManager.OnGracePeriodTick(Config.FSGracePeriod);
        if (data.TimeWithoutInters >= Config.FSGracePeriod)
        {
            data.IsInterGradePeriodOver = true;
            analyticsManager.OnGracePeriodOver();
        }
        playerDataManager.Save<AdsData>();
    }
}

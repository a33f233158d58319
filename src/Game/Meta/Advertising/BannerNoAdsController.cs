/*
 * Keeps the banner and the strip above it in step, and runs the purchase that removes both. Init
 * has to run first, because RefreshBanner starts watching only after it; from then on Tick brings
 * the visibility in line with the game's state. PurchaseNoAds opens the loading popup and starts
 * the purchase, and the purchase callbacks for completion, failure and deferral end it. A
 * completed purchase dispatches NoAdsBoughtSignal, which leads back to Close.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge.Screens;
using Tumbrix.Gameplay.Perks.Screens;
using Tumbrix.Meta.Advertising.Screens;
using Tumbrix.Meta.Offers.Screens;
using Tumbrix.Meta.Purchases;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Advertising;

/// <summary>Shows the banner during levels, and above it an offer to remove adverts.</summary>
public sealed class BannerNoAdsController : ITickable, IIAPListener
{
    const string NoAdsPurchasedAnalyticsEvent = "BannerNoAdsPurchased";
    const int BannerHeight = 145;
    static readonly AnalyticsProvider[] Providers =
    [
        AnalyticsProvider.GameAnalytics,
        AnalyticsProvider.TamsekAnalytics,
        AnalyticsProvider.FirebaseAnalytics,
    ];

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PurchaseManager purchaseManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    BannerBackground? strip;
    bool isInitialized;
    bool isIAPInitialized;
    /// <summary>
    /// True from PurchaseNoAds until an outcome arrives. It blocks a second purchase, and lets
    /// EndPurchase ignore outcomes of purchases that weren't started here.
    /// </summary>
    bool isPurchaseTriggered;
    bool isHiddenTemporary;
    /// <summary>
    /// While this is false, UpdateBannerVisibility does nothing, so Tick can't bring back a banner
    /// that premium status or the configuration rules out.
    /// </summary>
    bool isWatching;

    internal bool IsMinLevelReached => levelManager.LevelNumber >= Config.MinLevelToShowBanner;

    /// <summary>
    /// States that aren't listed, such as Playing and Paused, allow the banner once the level is
    /// high enough and the starter pack popup is away.
    /// </summary>
    internal bool ShouldHideBanner =>
        !IsMinLevelReached
        || uiManager.IsVisible<PreLevelStarterPackPopup>()
        || gameStateManager.ActiveState switch
        {
            GameState.None or GameState.Waiting or GameState.LevelComplete => true,
            GameState.StartPlay => uiManager.IsVisible<DestroyableFloorIntroPanel>(),
            GameState.GameOver => IsAbout<PerksLostPopup>(),
            _ => false,
        };

    PurchaseConfig Config => remoteConfigsManager.PurchaseConfig;

    /// <summary>The offer's distance from the screen's bottom: the banner's height plus the extra for the nearest aspect ratio.</summary>
    internal static int HeightFor(float aspectRatio, SerializableKeyValuePair<float, int>[] extras) =>
        BannerHeight + extras.OrderBy(extra => Math.Abs(extra.Key - aspectRatio)).Select(extra => extra.Value).FirstOrDefault();

    /// <summary>Called by the loader just before the menu opens.</summary>
    public void Init()
    {
        if (!Config.EnableCrossBanner)
            DisableBannerUnit();
        TamsekKelto.RegisterIAPListener(this);
        signalHub.Get<NoAdsBoughtSignal>().AddListener(Close);
        TamsekKelto.SubscriptionsRefreshed += RefreshBanner;
        TamsekKelto.SubscribeToOnPremiumStatusChanged(_ => RefreshBanner());
        // Must be set before the call below, which would otherwise hide the banner and not watch
        // it.
        isInitialized = true;
        RefreshBanner();
    }

    public void Tick() => UpdateBannerVisibility();

    public void RefreshBanner()
    {
        isWatching = isInitialized && Config.EnableCrossBanner && !TamsekKelto.IsPremium();
        if (isWatching)
            UpdateBannerVisibility();
        else
            HideBanner();
    }

    public void TemporaryHideBanner()
    {
        // Hiding alone wouldn't last, because the next Tick would show the banner again.
        isHiddenTemporary = true;
        HideBanner();
    }

    public void CancelTemporaryHideBanner()
    {
        isHiddenTemporary = false;
        UpdateBannerVisibility();
    }

    internal void PurchaseNoAds()
    {
        if (!isIAPInitialized || isPurchaseTriggered || TamsekKelto.IsIAPPremium() || !purchaseManager.CanBuyNoAds)
            return;
        // Stops a running level while the loading popup covers it.
        if (gameStateManager.ActiveState == GameState.Playing)
            gameStateManager.ChangeGameState(GameState.Paused);
        uiManager.OpenScreenAsync(typeof(LoadingPopup), CancellationRoot.Token).Forget();
        // Set before the purchase starts, so that an outcome reported during the call still closes
        // the loading popup.
        isPurchaseTriggered = true;
        strip?.IsBusy = true;
        TamsekKelto.Purchase(TamsekSettings.NoAdsBundleId);
    }

    public void OnInitializationStateChanged(IAPInitializationState state)
    {
        isIAPInitialized = state == IAPInitializationState.Initialized;
        if (isIAPInitialized)
            RefreshBanner();
    }

    /// <summary>Doesn't add the purchase to the history, because the purchase manager does.</summary>
    public bool OnPurchaseComplete(ProductReceivedInfo product)
    {
        if (!IsNoAds(product))
            return false;
        // Does nothing if the purchase was started elsewhere, but the steps below still grant
        // premium.
        EndPurchase();
        TamsekKelto.EnablePremium();
        TamsekKelto.TrackCustomEventWithContext(NoAdsPurchasedAnalyticsEvent, providers: Providers);
        signalHub.Get<NoAdsBoughtSignal>().Dispatch();
        return true;
    }

    public void OnPurchaseFailure(TamsekPurchaseFailureReason reason, ProductReceivedInfo? product, string description)
    {
        // A failure without a product can't be matched to a purchase, so it counts as this one;
        // otherwise the loading popup could stay open.
        if (product is null || IsNoAds(product))
            EndPurchase();
    }

    /// <summary>A deferred purchase may wait days for approval, so the loading popup closes and the player can go on.</summary>
    public void OnPurchaseDeferred(ProductReceivedInfo product)
    {
        if (IsNoAds(product))
            EndPurchase();
    }

    static void DisableBannerUnit()
    {
        // If the SDK isn't ready yet, the call waits for its initialization event.
        if (TamsekKelto.Ads.MediationAdapter.IsSdkInitialized())
            TamsekKelto.Ads.DisableBanner();
        else
            TamsekKelto.Ads.MediationAdapter.OnSdkInitialized += TamsekKelto.Ads.DisableBanner;
    }

    /// <summary>
    /// False when no bundles are configured.
    /// </summary>
    bool IsNoAds(ProductReceivedInfo product) => Config.NoAdsBundles?.Contains(product.ProductId) == true;

    /// <summary>
    /// Counts a screen that is still waiting to open, so the banner is gone before the screen
    /// appears.
    /// </summary>
    bool IsAbout<T>()
        where T : UIScreenBase => uiManager.IsVisible<T>() || uiManager.IsShown<T>() || uiManager.IsOpenPending<T>();

    void EndPurchase()
    {
        if (!isPurchaseTriggered)
            return;
        isPurchaseTriggered = false;
        strip?.IsBusy = false;
        uiManager.Close<LoadingPopup>(skipTransition: true);
    }

    void UpdateBannerVisibility()
    {
        if (!isWatching)
            return;
        // The offer to remove adverts is hidden together with the banner, because without a banner it makes no sense.
        if (isHiddenTemporary || !TamsekKelto.IsBannerAvailable() || ShouldHideBanner)
            HideBanner();
        else if (!TamsekKelto.Ads.IsBannerShowing)
            ShowBanner();
    }

    void ShowBanner()
    {
        (strip ??= MakeStrip()).IsShown = true;
        TamsekKelto.ShowBanner();
    }

    void HideBanner()
    {
        // The strip is made when the banner is first shown and then reused, so there may be none
        // to hide yet.
        strip?.IsShown = false;
        TamsekKelto.HideBanner();
    }

    void Close()
    {
        // Cleared first, so that the next Tick doesn't show the banner again.
        isWatching = false;
        HideBanner();
    }

    BannerBackground MakeStrip()
    {
        BannerBackground made = RemoteConfigs.GetItemOrDefault<BannerConfiguration>().bannerCloseButtonEnabled
            ? Overlay.Open<BannerNoAdsBackground>()
            : Overlay.Open<BannerNoAdsStrip>();
        // Longer side by shorter side, so the ratio is at least 1 in both orientations. A 1080 by
        // 2340 screen gives about 2.17; if the nearest configured ratio adds 30, the strip stands
        // at 145 + 30 = 175.
        float aspectRatio = MathF.Max(Screen.Size.X, Screen.Size.Y) / MathF.Min(Screen.Size.X, Screen.Size.Y);
        made.StandAt(HeightFor(aspectRatio, Config.AspectRatioBannerExtraTopPositions));
        return made;
    }
}

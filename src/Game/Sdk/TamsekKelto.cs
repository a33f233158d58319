using Tumbrix.Sdk.Rating;

namespace Tumbrix.Sdk;

/// <summary>Through this class the game uses the SDK, for example its adverts, purchases and analytics.</summary>
public static class TamsekKelto
{
    const string RefusedKey = "refused_configuration";

    static SdkSession? session;
    static bool isConfigurationRefused;
    static Action<TamsekKeltoInitCallbackResult>? initFinished;

    static TamsekKelto() =>
        App.OnReset += () =>
        {
            session = null;
            initFinished = null;
        };

    public static event Action? SubscriptionsRefreshed
    {
        add => Session.Purchases.SubscriptionsRefreshed += value;
        remove => session?.Purchases.SubscriptionsRefreshed -= value;
    }

    public static bool IsInitialized => session is not null;
    public static AdsManager Ads => Session.Ads;

    /// <summary>Names the remote configuration in force; null when there is none.</summary>
    public static string? ConfigurationId => isConfigurationRefused ? null : session?.Platform.RemoteItems.ConfigurationId;

    /// <summary>Whether the player allows analytics. Otherwise, events and crash reports are dropped.</summary>
    internal static bool IsAnalyticsAllowed
    {
        get => AnalyticsTracker.IsAllowed;
        set => AnalyticsTracker.IsAllowed = value;
    }

    internal static SdkSession Session => session ?? throw new InvalidOperationException("TamsekKelto.Start has not been called.");

    /// <summary>Connects the game to its platform. Nothing has to be fetched, so the SDK is ready when this returns.</summary>
    public static void Start(Platform platform)
    {
        session = new SdkSession(platform);
        isConfigurationRefused = platform.RemoteItems.ConfigurationId is { } id && id == Preferences.Get(RefusedKey);
        if (isConfigurationRefused)
            Log.Warning("[RemoteConfigs] The game did not start with this remote configuration, and does without it.");
        var waiting = initFinished;
        initFinished = null;
        Guard.Raise(waiting, new TamsekKeltoInitCallbackResult(IsAnalyticsAllowed));
    }

    /// <summary>Called when the start has failed. The next start does without the remote configuration that is in force now.</summary>
    internal static void RefuseConfiguration()
    {
        if (ConfigurationId is not { } id)
            return;
        Preferences.Set(RefusedKey, id);
        Preferences.Commit();
    }

    /// <summary>Calls the handler when the SDK is ready, or now if it already is.</summary>
    public static void SubscribeOnInitFinishedEvent(Action<TamsekKeltoInitCallbackResult> handler)
    {
        if (IsInitialized)
            handler(new TamsekKeltoInitCallbackResult(IsAnalyticsAllowed));
        else
            initFinished += handler;
    }

    public static void UnSubscribeOnInitFinishedEvent(Action<TamsekKeltoInitCallbackResult> handler) => initFinished -= handler;

    /// <summary>Call this when the game can receive the purchases that an earlier run left unfinished.</summary>
    public static void OnGameInteractable()
    {
        Session.Tracker.Track("game_interactable", new() { ["seconds"] = Math.Round(Time.RealNow, 2) });
        Session.Purchases.DeliverUnfinished();
    }

    /// <summary>The remote item of a configuration class, or a new object when there is none that can be read.</summary>
    public static T GetItemOrDefault<T>()
        where T : RemoteConfigs, new()
    {
        try
        {
            return !isConfigurationRefused && session?.Platform.RemoteItems.Find(typeof(T).Name) is { } json
                ? ConfigJson.Read<T>(json) ?? new T()
                : new T();
        }
        catch (Exception exception)
        {
            Log.Error($"[RemoteConfigs] The remote item of {typeof(T).Name} can't be read: {Excerpt.Of(exception.Message)}");
            return new T();
        }
    }

    public static bool IsRewardedVideoAvailable() => session?.Ads.IsReady(AdKind.Rewarded) ?? false;

    /// <summary>
    /// Shows a rewarded video. <paramref name="onComplete"/> is told once, after this call, whether the reward was earned.
    /// </summary>
    public static void ShowRewardedVideo(Action<bool> onComplete, string placement) => Ads.Show(AdKind.Rewarded, placement, onComplete);

    /// <summary>Tells the callback at once whether a rewarded video is available, and again on every change.</summary>
    public static void SubscribeOnRewardedVideoLoaded(Action<bool> callback)
    {
        Ads.RewardedAvailabilityChanged += callback;
        callback(IsRewardedVideoAvailable());
    }

    public static void UnSubscribeOnRewardedVideoLoaded(Action<bool> callback) => session?.Ads.RewardedAvailabilityChanged -= callback;

    public static void OnRewardedVideoButtonShown(string placement) =>
        Session.Tracker.Track("rewarded_button_shown", new() { ["placement"] = placement });

    public static bool IsInterstitialAvailable() => !IsPremium() && session?.Ads.IsReady(AdKind.Interstitial) == true;

    /// <summary>
    /// Shows an interstitial advert. <paramref name="onComplete"/> is told once whether it was shown. Premium players see none unless
    /// <paramref name="ignoreConditions"/> is true.
    /// </summary>
    public static void ShowInterstitial(Action<bool> onComplete, bool ignoreConditions = false, string type = "")
    {
        if (IsPremium() && !ignoreConditions)
            NextFrame.Run(() => onComplete(false));
        else
            Ads.Show(AdKind.Interstitial, type, onComplete);
    }

    public static bool IsBannerAvailable() => !IsPremium() && Ads.IsReady(AdKind.Banner);

    public static void ShowBanner(Action? onDisplayed = null)
    {
        if (!IsBannerAvailable())
            return;
        Ads.IsBannerShowing = true;
        if (onDisplayed is not null)
            NextFrame.Run(onDisplayed);
    }

    public static void HideBanner() => Ads.IsBannerShowing = false;

    /// <summary>Whether banners and interstitials are removed for good.</summary>
    public static bool IsIAPPremium() => session?.Premium.IsForGood ?? false;

    public static bool HasPremiumPeriod() => session?.Premium.HasPeriod ?? false;

    public static bool IsPremium() => IsIAPPremium() || HasPremiumPeriod();

    public static bool IsPremiumOrHasOngoingSubscriptions() => IsPremium() || Session.Platform.Storefront.Subscriptions.Any();

    public static void EnablePremium() => Session.Premium.Enable();

    /// <summary>Sets what <see cref="HasPremiumPeriod"/> returns.</summary>
    public static void SetPremiumPeriod(bool isActive) => Session.Premium.SetPeriod(isActive);

    public static void SubscribeToOnPremiumStatusChanged(Action<bool> handler) => Session.Premium.Changed += handler;

    /// <summary>Starts a purchase. The listeners are told the outcome after this call has returned.</summary>
    public static void Purchase(string productId) => Session.Purchases.Purchase(productId);

    /// <summary>Adds a listener and tells it the store's present state.</summary>
    public static void RegisterIAPListener(IIAPListener listener) => Session.Purchases.Register(listener);

    public static void UnregisterIAPListener(IIAPListener listener) => session?.Purchases.Unregister(listener);

    /// <summary>
    /// Tells the listeners about everything that can be restored, then tells the callback whether that worked, or why not.
    /// </summary>
    public static void RestorePurchases(Action<bool, string> callback) => Session.Purchases.Restore(callback);

    public static bool IsSubscribed(string productId) => Session.Platform.Storefront.Subscriptions.Contains(productId);

    /// <summary>The price as the store writes it; empty for a product that it doesn't sell.</summary>
    public static string GetLocalizedProductPrice(string productId) => GetLocalizedProductPriceInfo(productId)?.FormattedPrice ?? "";

    public static LocalizedPriceInfo? GetLocalizedProductPriceInfo(string productId) => session?.Platform.Storefront.PriceOf(productId);

    public static void TrackCustomEventWithContext(
        string name,
        Dictionary<string, object>? context = null,
        string type = "custom",
        IReadOnlyList<AnalyticsProvider>? providers = null
    ) => session?.Tracker.Track(name, context, type, providers);

    /// <summary>Adds a value to later events with the given names.</summary>
    public static void AddZALSessionContextParameter(string key, object value, IEnumerable<string> eventNames) =>
        Session.Tracker.AddSessionParameter(key, value, eventNames);

    public static void ShowGDPRSettings(Action? onClosed = null) => Overlay.Open<PrivacySettings>(_ => onClosed?.Invoke());

    /// <summary>Call this after a won level. Once enough levels have been won, the player may be asked to rate the game.</summary>
    public static void TryToShowAppRater() => AppRater.CountWin();

    public static void SetCrashReportingUserId(string userId) => SetCrashData("user_id", userId);

    public static void SetCrashData(string key, string value)
    {
        Log.Info($"Custom Data: {key} = {value}");
        session?.CrashData[key] = value;
    }

    /// <summary>Reports an exception that the game survived.</summary>
    public static void LogException(Exception exception) =>
        session?.Tracker.Track("non_fatal", new(session.CrashData) { ["exception"] = exception.ToString() }, "crash");
}

/// <summary>What the SDK reports when it is ready.</summary>
public readonly record struct TamsekKeltoInitCallbackResult(bool IsAnalyticsAllowed);

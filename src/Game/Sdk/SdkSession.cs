namespace Tumbrix.Sdk;

/// <summary>The SDK's state for one run. The game reaches it through <see cref="TamsekKelto"/>.</summary>
sealed class SdkSession(Platform platform)
{
    public Platform Platform { get; } = platform;
    public AdsManager Ads { get; } = new(platform.Advertiser);
    public PurchaseMediator Purchases { get; } = new(platform.Storefront);
    public AnalyticsTracker Tracker { get; } = new(platform.Analytics);
    public AnalyticsStorageHelper Storage { get; } = new();
    public TamsekPremium Premium { get; } = new();

    /// <summary>What a crash report contains besides the exception.</summary>
    public Dictionary<string, object> CrashData { get; } = [];
}

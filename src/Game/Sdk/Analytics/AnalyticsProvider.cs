namespace Tumbrix.Sdk.Analytics;

/// <summary>The analytics services that an event can be addressed to.</summary>
public enum AnalyticsProvider
{
    TamsekAnalytics = 0,
    GameAnalytics = 1,
    FirebaseAnalytics = 2,
    Adjust = 3,
}

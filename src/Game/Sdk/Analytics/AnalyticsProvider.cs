namespace Tumbrix.Sdk.Analytics;

/// <summary>The services that an event can be meant for.</summary>
public enum AnalyticsProvider
{
    TamsekAnalytics = 0,
    GameAnalytics = 1,
    FirebaseAnalytics = 2,
    Adjust = 3,
}

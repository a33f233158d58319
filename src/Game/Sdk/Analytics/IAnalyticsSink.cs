namespace Tumbrix.Sdk.Analytics;

/// <summary>Where analytics events and crash reports go.</summary>
public interface IAnalyticsSink
{
    void Write(AnalyticsEvent analyticsEvent);
}

public sealed record AnalyticsEvent(
    string Name,
    string Type,
    string UserId,
    IReadOnlyDictionary<string, object> Context,
    IReadOnlyList<AnalyticsProvider> Providers
);

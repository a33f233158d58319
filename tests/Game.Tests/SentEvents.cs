namespace Tumbrix.Game.Tests;

/// <summary>Stands in for the analytics and keeps what was sent.</summary>
public sealed class SentEvents : List<AnalyticsEvent>, IAnalyticsSink
{
    public void Write(AnalyticsEvent sent) => Add(sent);
}

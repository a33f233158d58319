/*
 * Track merges an event's own context with the session parameters registered for its name and
 * hands the result to the sink. The refusal is kept in the preferences.
 */
namespace Tumbrix.Sdk.Analytics;

/// <summary>Writes events to the sink, unless the player has refused analytics.</summary>
sealed class AnalyticsTracker(IAnalyticsSink sink)
{
    const string RefusedKey = "TAMSEK_ANALYTICS_REFUSED";

    /// <summary>
    /// Keyed by event and parameter, so adding the same pair again replaces its value.
    /// </summary>
    readonly Dictionary<(string EventName, string Key), object> sessionParameters = [];

    public static bool IsAllowed
    {
        get => Preferences.Get(RefusedKey) == "";
        set
        {
            Preferences.Set(RefusedKey, value ? "" : "1");
            Preferences.Commit();
        }
    }

    public void AddSessionParameter(string key, object value, IEnumerable<string> eventNames)
    {
        foreach (var name in eventNames)
            sessionParameters[(name, key)] = value;
    }

    public void Track(
        string name,
        Dictionary<string, object>? context,
        string type = "custom",
        IReadOnlyList<AnalyticsProvider>? providers = null
    )
    {
        // Checked before UserId is read, because reading it would create and store an id.
        if (!IsAllowed)
            return;
        // Works on a copy, so the caller's dictionary stays unchanged. TryAdd lets the event's own
        // value win over a session parameter.
        Dictionary<string, object> values = new(context ?? []);
        foreach (var ((eventName, key), value) in sessionParameters)
            if (eventName == name)
                values.TryAdd(key, value);
        sink.Write(new AnalyticsEvent(name, type, AnalyticsUserIdHelper.UserId, values, providers ?? [AnalyticsProvider.TamsekAnalytics]));
    }
}

namespace Tumbrix.Sdk.Analytics;

/// <summary>The random id that a player's analytics events carry.</summary>
public static class AnalyticsUserIdHelper
{
    internal const string Key = "TAMSEK_ANALYTICS_USER_IDENTIFIER";

    internal static string UserId
    {
        get
        {
            if (Preferences.Get(Key) == "")
                Preferences.Set(Key, Guid.NewGuid().ToString());
            return Preferences.Get(Key);
        }
    }

    /// <summary>Deletes the id, so that later events get a new one.</summary>
    public static void ResetUserId() => Preferences.Delete(Key);
}

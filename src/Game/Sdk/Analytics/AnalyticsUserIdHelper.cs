namespace Tumbrix.Sdk.Analytics;

/// <summary>The random id under which a player's events are filed.</summary>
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

    /// <summary>Later events are filed under a new id.</summary>
    public static void ResetUserId() => Preferences.Delete(Key);
}

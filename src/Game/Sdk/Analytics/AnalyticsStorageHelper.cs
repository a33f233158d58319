using System.Globalization;

namespace Tumbrix.Sdk.Analytics;

/// <summary>Counts launches, games and other events on this device, independently of the account.</summary>
public sealed class AnalyticsStorageHelper
{
    const string Prefix = "TAMSEK_COUNT_";

    readonly int launch = Count("LAUNCHES");

    public static AnalyticsStorageHelper Instance => TamsekKelto.Session.Storage;

    public bool IsFirstAppLaunch() => launch == 1;

    public int GetGameCount() => Read("GAMES");

    internal static int CountGame() => Count("GAMES");

    /// <summary>Adds one to a counter and returns its new value.</summary>
    internal static int Count(string counter)
    {
        var count = Read(counter) + 1;
        Preferences.Set(Prefix + counter, count.ToString(CultureInfo.InvariantCulture));
        return count;
    }

    static int Read(string counter) =>
        int.TryParse(Preferences.Get(Prefix + counter), CultureInfo.InvariantCulture, out var count) ? count : 0;
}

namespace Tumbrix.Desktop.Local;

/// <summary>The settings in <c>settings.json</c>. The first start writes the file with these default values.</summary>
public sealed record LocalSettings
{
    public bool RewardedVideos { get; init; } = true;
    public bool Interstitials { get; init; }
    public bool Banners { get; init; }

    /// <summary>Whether products can be bought for money. No real payment is made.</summary>
    public bool Store { get; init; } = true;

    /// <summary>Above zero, a purchase is deferred and arrives this many seconds later, as when a parent has to approve it.</summary>
    public float PurchaseApprovalSeconds { get; init; }

    /// <summary>Switching this off cancels a subscription, which then ends when the paid week is over.</summary>
    public bool RenewSubscriptions { get; init; } = true;

    /// <summary>Shows the game's reminders as desktop notifications, but only while the game runs.</summary>
    public bool Reminders { get; init; } = true;

    /// <summary>Writes the analytics events to <c>analytics.log</c> beside the settings.</summary>
    public bool AnalyticsLog { get; init; }

    /// <summary>Shows the numbers behind a level's difficulty on the screen.</summary>
    public bool ShowLevelNumbers { get; init; }

    /// <summary>Shows <c>TrustedTime</c>, the clock that the server corrects, on the screen.</summary>
    public bool ShowTrustedTime { get; init; }

    /// <summary>
    /// The folder with the configurations to try out, each in a <c>&lt;Class&gt;.json</c>. The path is relative to the settings file.
    /// </summary>
    public string RemoteConfigFolder { get; init; } = "RemoteConfig";

    /// <summary>
    /// The address of a real server, such as "https://example.org:7350". Empty for the backend that runs inside the game.
    /// </summary>
    public string ServerAddress { get; init; } = "";

    public string ServerKey { get; init; } = "tumbrix";

    /// <summary>Web sites whose "Date" header tells the time, asked in this order when the server doesn't tell it.</summary>
    public string[] TimeSites { get; init; } = [];

    /// <summary>The longest that a request to the server may take. Some requests allow less.</summary>
    public float RequestTimeoutSeconds { get; init; } = 10;
}

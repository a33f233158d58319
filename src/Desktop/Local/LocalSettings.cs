namespace Tumbrix.Desktop.Local;

/// <summary>The switches of <c>settings.json</c> in the user's folder, which the first start writes with these values.</summary>
public sealed record LocalSettings
{
    public bool RewardedVideos { get; init; } = true;
    public bool Interstitials { get; init; }
    public bool Banners { get; init; }

    /// <summary>Whether the store sells anything, through the test checkout.</summary>
    public bool Store { get; init; } = true;

    /// <summary>Above zero, a purchase is deferred and arrives this many seconds later, as when a parent has to approve it.</summary>
    public float PurchaseApprovalSeconds { get; init; }

    /// <summary>Switching it off cancels a subscription, which then ends with its week.</summary>
    public bool RenewSubscriptions { get; init; } = true;

    /// <summary>Shows the game's reminders as desktop notifications, but only while the game runs.</summary>
    public bool Reminders { get; init; } = true;

    /// <summary>Writes every analytics event to <c>analytics.log</c> beside the settings.</summary>
    public bool AnalyticsLog { get; init; }

    /// <summary>Lists damage, balls and expected upgrades beside the level, for tuning it.</summary>
    public bool ShowLevelNumbers { get; init; }

    /// <summary>Shows the time that offers and events go by.</summary>
    public bool ShowTrustedTime { get; init; }

    /// <summary>Holds a <c>&lt;Class&gt;.json</c> for each configuration to be tried out; relative to the user's folder.</summary>
    public string RemoteConfigFolder { get; init; } = "RemoteConfig";

    /// <summary>
    /// The address of a real server, such as "https://example.org:7350". Empty for the backend that runs inside the game.
    /// </summary>
    public string ServerAddress { get; init; } = "";

    public string ServerKey { get; init; } = "tumbrix";

    /// <summary>Web sites whose "Date" header tells the time, asked in this order when the server doesn't.</summary>
    public string[] TimeSites { get; init; } = [];

    /// <summary>Shortens every request's own time limit to this.</summary>
    public float RequestTimeoutSeconds { get; init; } = 10;
}

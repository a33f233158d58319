namespace Tumbrix.Sdk;

/// <summary>Everything the game asks of the world outside it, handed to the entry point in one piece.</summary>
public sealed record Platform(
    IAdvertiser Advertiser,
    IStorefront Storefront,
    IRemoteItems RemoteItems,
    IAnalyticsSink Analytics,
    IHttpTransport Backend,
    ISignInProvider SignIn,
    INotificationService Notifications
)
{
    /// <summary>For whoever tunes a level.</summary>
    public bool ShowsLevelNumbers { get; init; }

    /// <summary>For whoever tries out another date.</summary>
    public bool ShowsTrustedTime { get; init; }
}

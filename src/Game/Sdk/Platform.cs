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
    /// <summary>Whether the game shows the numbers behind a level, for tuning it.</summary>
    public bool ShowsLevelNumbers { get; init; }

    /// <summary>Whether the game shows the time that it trusts, for trying out another date.</summary>
    public bool ShowsTrustedTime { get; init; }
}

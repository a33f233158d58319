namespace Tumbrix.Sdk;

/// <summary>Everything that the game needs from outside, such as the store and the backend.</summary>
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

    /// <summary>Whether the game shows its trusted time, for a developer who tries out another date.</summary>
    public bool ShowsTrustedTime { get; init; }
}

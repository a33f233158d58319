namespace Tumbrix.Meta.Subscription;

/// <summary>Where a player stands with the subscription.</summary>
enum SubscriptionPanelStatus
{
    NoActive = 0,
    WaitNext = 1,
    Claimable = 2,
}

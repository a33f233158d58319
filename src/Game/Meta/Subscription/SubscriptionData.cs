namespace Tumbrix.Meta.Subscription;

/// <summary>The weekly subscription.</summary>
public sealed class SubscriptionData
{
    [Moment]
    public double LastSubscriptionPayoutTime;
    public bool OldSubscritionSkinsRemoved;
    public bool SubscriptionActive;
}

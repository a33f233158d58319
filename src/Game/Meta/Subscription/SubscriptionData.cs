/*
 * Holds the saved state from which SubscriptionManager derives membership and the next payout.
 */
namespace Tumbrix.Meta.Subscription;

/// <summary>The weekly subscription.</summary>
public sealed class SubscriptionData : ISavedRecord
{
    [Moment]
    public double LastSubscriptionPayoutTime;
    public bool OldSubscritionSkinsRemoved;
    public bool SubscriptionActive;
}

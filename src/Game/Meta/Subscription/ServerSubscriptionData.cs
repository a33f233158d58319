namespace Tumbrix.Meta.Subscription;

/// <summary>The subscription's last payout. A merge keeps the later one.</summary>
sealed class ServerSubscriptionData : ServerData<ServerSubscriptionData, SubscriptionData>
{
    public double LastSubscriptionPayoutTime { get; set; }

    protected override void Merge(SubscriptionData local, ServerSubscriptionData cloud, bool isMergeAccounts) =>
        KeepLarger(ref local.LastSubscriptionPayoutTime, cloud.LastSubscriptionPayoutTime);
}

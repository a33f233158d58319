namespace Tumbrix.Meta.Offers;

/// <summary>The cloud's copy of <see cref="TimedOffersQueueData"/>.</summary>
sealed class ServerTimedOffersQueueData : ServerData<ServerTimedOffersQueueData, TimedOffersQueueData>
{
    public List<TimedOfferData> Items { get; set; } = [];

    protected override void Merge(TimedOffersQueueData local, ServerTimedOffersQueueData cloud, bool isMergeAccounts)
    {
        // The cloud's offers are compared only with those that this device had before the merge, not with each other.
        List<TimedOfferData> known = [.. local.Items];
        foreach (var offer in cloud.Items)
        {
            var alike = known.FindAll(own => own.Is(offer.Type, offer.Id) && own.ProductId == offer.ProductId);
            // An ended offer that waits for approval may come from another account, and must not end this account's offer.
            var same = alike.Find(own => own.StartTimestamp == offer.StartTimestamp)
                ?? (isMergeAccounts ? alike.Find(own => !(own.IsOver && own.IsPendingPurchase)) : null);
            if (same is not null)
                Join(same, offer);
            else if (isMergeAccounts || offer.IsPendingPurchase)
                local.Items.Add(offer);
        }
    }

    /// <summary>Takes over promised rewards, because the store may deliver to this device what was paid for on another.</summary>
    static void Join(TimedOfferData own, TimedOfferData other)
    {
        if (other.IsPendingPurchase && !own.IsOver)
            own.PromisedRewards ??= other.PromisedRewards;
        own.IsOver |= other.IsOver;
    }
}

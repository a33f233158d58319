namespace Tumbrix.Meta.Offers;

/// <summary>The timed offers. One that is over on any device is over on all; a new device takes up the queue.</summary>
public sealed class ServerTimedOffersQueueData : ServerData<ServerTimedOffersQueueData, TimedOffersQueueData>
{
    public List<TimedOfferData> Items
    {
        get;
        set => Set(ref field, value);
    } = [];

    protected override void CopyFrom(TimedOffersQueueData local) => Items = local.Items;

    protected override void Merge(TimedOffersQueueData local, ServerTimedOffersQueueData cloud, bool isMergeAccounts)
    {
        foreach (var offer in cloud.Items)
        {
            if (local.Items.Find(own => (own.Type, own.Id, own.ProductId) == (offer.Type, offer.Id, offer.ProductId)) is not { } same)
            {
                if (isMergeAccounts)
                    local.Items.Add(offer);
            }
            else if (isMergeAccounts || same.StartTimestamp == offer.StartTimestamp)
                same.IsOver |= offer.IsOver;
        }
    }
}

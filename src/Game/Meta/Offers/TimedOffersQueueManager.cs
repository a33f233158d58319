namespace Tumbrix.Meta.Offers;

/// <summary>The offers that run for a limited time.</summary>
[NotYet("Nothing is offered.")]
public sealed class TimedOffersQueueManager
{
    public void ClaimOfferProduct(string productId) { }
}

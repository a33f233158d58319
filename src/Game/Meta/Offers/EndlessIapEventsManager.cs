namespace Tumbrix.Meta.Offers;

/// <summary>Runs the two endless offers.</summary>
[NotYet("Nothing is offered.")]
public sealed class EndlessIapEventsManager
{
    public void UpdateEvent() { }

    public void ClaimReward(string productId) { }
}

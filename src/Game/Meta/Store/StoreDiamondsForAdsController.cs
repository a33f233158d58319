namespace Tumbrix.Meta.Store;

/// <summary>Diamonds for watched adverts, refilled over time.</summary>
[NotYet("None are offered.")]
public sealed class StoreDiamondsForAdsController : IInitializable
{
    public void Init() { }

    public void UpdateTimer() { }
}

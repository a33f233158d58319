namespace Tumbrix.Meta.Offers;

/// <summary>Offers the starter pack before a level.</summary>
[NotYet("Nothing is offered.")]
public class PreLevelStarterPackController
{
    public void TryShowOnLevelStart(Action onFinished) => onFinished();

    /// <summary>True when the offer comes first; <paramref name="showInterstitial"/> then runs once it has been answered.</summary>
    public virtual bool TryShowOnInterstitial(Action showInterstitial) => false;
}

namespace Tumbrix.Meta.Store;

/// <summary>Offers the starter pack before a level.</summary>
[NotYet("Nothing is offered.")]
public sealed class PreLevelStarterPackController
{
    public void TryShowOnLevelStart(Action onFinished) => onFinished();
}

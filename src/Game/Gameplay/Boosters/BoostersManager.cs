namespace Tumbrix.Gameplay.Boosters;

/// <summary>The boosters that are picked before a level.</summary>
[NotYet("No booster is offered.")]
public sealed class BoostersManager
{
    public bool CanShowBoosters => false;

    public bool IsBoosterUpActive(BoostersType type) => false;
}

namespace Tumbrix.Gameplay.Boosters;

/// <summary>The effect of one booster.</summary>
interface IBoosterController
{
    BoostersType BoosterType { get; }

    /// <summary>False when the booster would do nothing in this level or for this player.</summary>
    bool IsOfUse => true;

    void StartBooster();

    void StopBooster();
}

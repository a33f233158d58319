namespace Tumbrix.Gameplay.Boosters;

/// <summary>The effect of one booster. Its kind counts as active throughout both calls.</summary>
interface IBoosterController
{
    BoostersType BoosterType { get; }

    /// <summary>False in a level, or for a player, that it would do nothing for.</summary>
    bool IsOfUse => true;

    void StartBooster();

    void StopBooster();
}

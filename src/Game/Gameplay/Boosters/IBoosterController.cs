namespace Tumbrix.Gameplay.Boosters;

/// <summary>The effect of one booster. Its kind counts as active throughout both calls.</summary>
interface IBoosterController
{
    BoostersType BoosterType { get; }

    void StartBooster();

    void StopBooster();
}

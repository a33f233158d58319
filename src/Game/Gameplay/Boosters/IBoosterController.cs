namespace Tumbrix.Gameplay.Boosters;

/// <summary>The effect of one booster. Its kind counts as active throughout both calls.</summary>
public interface IBoosterController
{
    BoostersType BoosterType { get; }

    void StartBooster();

    void StopBooster();
}

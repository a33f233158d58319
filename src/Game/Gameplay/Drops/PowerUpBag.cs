using Tumbrix.Gameplay.Drops.Rules;
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Gameplay.Drops;

/// <summary>Deals the power-ups in a shuffled order, so that none stays away for long. The order goes on from level to level.</summary>
sealed class PowerUpBag(PowerUpDropsConfig config)
{
    readonly ShuffleBag<PowerUpType> bag = [];
    PowerUpType promised;

    /// <summary>The type that was drawn for the next power-up ball. It stays the same until <see cref="ForgetPromise"/>.</summary>
    public PowerUpType Promise() => promised == PowerUpType.None ? promised = Draw() : promised;

    public void ForgetPromise() => promised = PowerUpType.None;

    /// <summary>Returns <c>None</c> if the configuration fills the bag with coins alone.</summary>
    public PowerUpType DrawOtherThanCoins()
    {
        if (bag.TrueForAll(type => type == PowerUpType.Coins))
            Refill();
        while (bag.Count > 0)
        {
            if (bag.Pop() is not PowerUpType.Coins and var type)
                return type;
        }
        return PowerUpType.None;
    }

    PowerUpType Draw()
    {
        if (bag.Count == 0)
            Refill();
        return bag.Pop();
    }

    void Refill()
    {
        bag.Clear();
        foreach (var (type, amount) in config.DropConfigs)
            bag.Add(type, amount);
        bag.Shuffle();
    }
}

namespace Tumbrix.Meta.Revives;

/// <summary>How a revive was paid for.</summary>
public enum ReviveMode
{
    None = 0,
    RewardedVideo = 1,
    Lifes = 2,
    Diamonds = 3,
    DiamondsPurchased = 4,
    Free = 5,
    LuckyWheel = 6,
}

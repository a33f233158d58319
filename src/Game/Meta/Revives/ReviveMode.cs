namespace Tumbrix.Meta.Revives;

/// <summary>How the player got a revive.</summary>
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

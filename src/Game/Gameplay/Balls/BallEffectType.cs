namespace Tumbrix.Gameplay.Balls;

/// <summary>An element that clings to a ball.</summary>
public enum BallEffectType
{
    None = 0,
    Frost = 1,
    Flame = 2,
    Lightning = 3,
}

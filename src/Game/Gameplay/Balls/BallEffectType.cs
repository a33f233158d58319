/*
 * Tells ball effects apart as plain values, not as combinable flags.
 */
namespace Tumbrix.Gameplay.Balls;

public enum BallEffectType
{
    None = 0,
    Frost = 1,
    Flame = 2,
    Lightning = 3,
}

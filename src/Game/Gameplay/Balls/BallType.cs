/*
 * Tells the kinds of ball apart; None is -1 because 0 is Normal.
 */
namespace Tumbrix.Gameplay.Balls;

public enum BallType
{
    None = -1,
    Normal = 0,
    PowerUp = 1,
    BossEight = 2,
    BossFloat = 3,
    BossRoll = 4,
    Dragon = 5,
    Glass = 6,
    Snake = 7,
    Bubble = 8,
    Block = 9,
}

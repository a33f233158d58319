using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Levels;

/// <summary>Why a level ended. The members for balls have the same numbers as in <see cref="BallType"/>.</summary>
public enum LevelEndReason
{
    None = -1,
    NormalBall = 0,
    PowerUpBall = 1,
    BossFloat = 3,
    BossRoll = 4,
    GlassBall = 6,
    Lava = 20,
    SnakeKilled = 30,
    SnakeEscaped = 31,
    FallingBlocksDestroyed = 40,
    FallingBlocksFelt = 41,
}

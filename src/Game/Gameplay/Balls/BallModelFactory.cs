/*
 * Makes ball models by passing the arguments straight to the constructors, with a new model for
 * each call. A power-up ball gets id 0, no parent and a place in the score, because its
 * constructor fixes these.
 */
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Gameplay.Balls;

static class BallModelFactory
{
    public static BallModel CreateNormalBall(
        BallType ballType,
        int subTypeId,
        BallState ballState,
        int ballLevel,
        long value,
        bool useForScore = true,
        BallModel? parent = null
    ) => new(ballType, subTypeId, ballState, ballLevel, value, useForScore, parent);

    public static PowerUpBallModel CreatePowerUpBall(
        BallType ballType,
        PowerUpType powerUpType,
        BallState ballState,
        int ballLevel,
        long value
    ) => new(ballType, powerUpType, ballState, ballLevel, value);
}

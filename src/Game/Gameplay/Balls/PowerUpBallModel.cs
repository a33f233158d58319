/*
 * Model of a ball with a power-up: it passes ball id 0, no parent and scoring on to BallModel.
 */
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Gameplay.Balls;

/// <summary>A ball that carries a power-up.</summary>
public sealed class PowerUpBallModel(BallType ballType, PowerUpType powerUpType, BallState state, int level, long value)
    : BallModel(ballType, ballId: 0, state, level, value, useForScore: true, parent: null)
{
    public PowerUpType PowerUpType = powerUpType;
}

/*
 * Checks the rules of the ball model by itself, with models straight from the factory and no
 * running game.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Game.Tests.Balls;

public sealed class BallModelTests
{
    static BallModel Ball(BallState state = BallState.Normal) =>
        BallModelFactory.CreateNormalBall(BallType.Normal, 3, state, 3, 10, true, null);

    /// <summary>
    /// Damage depends on two things: a blasted ball takes none, and immortality blocks it even in
    /// the normal state. An appearing ball may be off screen and can already be hit.
    /// </summary>
    [Theory]
    [InlineData(BallState.Appearing, false, true, true)]
    [InlineData(BallState.Normal, false, false, true)]
    [InlineData(BallState.Normal, true, false, false)]
    [InlineData(BallState.Blasted, false, false, false)]
    public void Its_state_decides_on_walls_and_damage(BallState state, bool immortal, bool offScreen, bool takesDamage)
    {
        var ball = Ball(state);
        ball.IsImmortal = immortal;

        Assert.Equal((offScreen, takesDamage), (ball.IsMovingOffScreen, ball.CanTakeDamage));
    }

    /// <summary>
    /// The bounce level is fixed at creation, so lowering Level to 0 afterwards leaves it at 3.
    /// </summary>
    [Fact]
    public void A_shrunk_ball_bounces_as_high_as_before_and_a_power_up_ball_always_low()
    {
        var ball = Ball();
        ball.Level = 0;

        Assert.Equal(3, ball.BounceLevel);
        Assert.Equal(0, BallModelFactory.CreatePowerUpBall(BallType.PowerUp, PowerUpType.Freeze, BallState.Normal, 3, 10).BounceLevel);
    }

    /// <summary>
    /// Adding null leaves Drops null instead of making an empty list. A second call keeps the
    /// earlier drops in front.
    /// </summary>
    [Fact]
    public void Drops_are_appended()
    {
        var ball = Ball();
        ball.AddDrops(null);
        Assert.Null(ball.Drops);

        ball.AddDrops([new(LevelDropType.Star, 1)]);
        ball.AddDrops([new(LevelDropType.Coin, 2)]);
        Assert.Equal([LevelDropType.Star, LevelDropType.Coin], ball.Drops!.Select(drop => drop.Type));
    }
}

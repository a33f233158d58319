/*
 * Lets a snake crawl onto the field and checks its movement, who can be hurt, and the shape of its
 * paths. Most tests begin with Crawl, which leaves the front in sight and the rear still outside;
 * Head and Chain can be read only after that.
 */
using Tumbrix.Game.Tests.Balls;
using Tumbrix.Gameplay.Modes.Snake;
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Game.Tests.Snakes;

public sealed class SnakeTests : FieldTest
{
    const int FirstSnake = 13;

    /// <summary>The distance from the middle of the smallest ball to the middle of the next part.</summary>
    const float Room = 0.5632f + 0.55f;

    SnakeBallController Head => Game.Get<SnakeManager>().Head!;
    SnakeMoveController Chain => Head.Chain;

    [Fact]
    public void The_front_slides_back_into_a_gap_and_the_rear_stays()
    {
        Crawl();
        var before = Chain.Parts.ToDictionary(part => part, part => part.PositionOffset);

        Kill(Chain.Parts[3].BallController);
        Driver.Wait(0.25f);

        // The three parts ahead of the gap move back by 0.5632 + 0.55 = 1.1132. Those behind it
        // must not move at all, so they are compared without tolerance.
        Assert.All(Chain.Parts.Take(3), part => Assert.Equal(before[part] - Room, part.PositionOffset, 0.001f));
        Assert.All(Chain.Parts.Skip(3), part => Assert.Equal(before[part], part.PositionOffset));
    }

    [Fact]
    public void Only_the_body_on_the_screen_can_be_hurt()
    {
        Crawl();

        Assert.False(Head.Model.CanTakeDamage);
        Assert.True(Chain.Parts[1].BallController.Model.CanTakeDamage);
        Assert.False(Chain.Parts[^1].BallController.Model.CanTakeDamage);
    }

    [Fact]
    public void Pushed_out_of_sight_near_its_start_it_has_not_escaped_and_comes_back()
    {
        Crawl();
        // Pushes by two more than the front part's own position, so the whole snake ends up behind
        // its start.
        Chain.PushSnake(Chain.Parts[0].Position + 2);
        Driver.Wait(0.3f);
        Assert.False(Chain.Parts[0].IsVisible);

        Driver.Until(() => Chain.Parts[0].IsVisible, 3);

        Assert.Equal(SnakeMoveState.Moving, Chain.State);
    }

    [Fact]
    public void The_final_approach_allows_no_freeze_and_leaves_the_configured_curve_alone()
    {
        Game.With<SnakeConfig>(config => config.ComebackCurve = Curve.Constant(0.7f));
        Crawl();
        Driver.Until(() => Chain.State == SnakeMoveState.Comeback, 60);

        Game.Get<PowerUpManager>().StartPowerUp(PowerUpType.Freeze);

        Assert.False(Game.Get<PowerUpManager>().IsPowerUpActive(PowerUpType.Freeze));
        // The approach reads this curve from the shared config, so a change made there would stay
        // for later snakes.
        Assert.Equal(0.7f, Game.Get<RemoteConfigsManager>().SnakeConfig.ComebackCurve!.At(0));
    }

    [Fact]
    public void Every_path_is_as_long_as_the_others_and_stays_in_sight_and_above_the_cannon()
    {
        foreach (var path in Game.Start().Get<SnakePaths>().Build())
        {
            Assert.InRange(path.Nearest(Vector2.Zero), 34, 37);
            // Leaves out the way in from the side and the last descent in the middle. The point
            // (2, 3.9) still counts, while (0.3, 3.9) ends the stretch.
            var inPlay = path
                .Points.SkipWhile(point => MathF.Abs(point.X) > 3.8f)
                .TakeWhile(point => MathF.Abs(point.X) > 0.5f || point.Y > 4);
            Assert.All(inPlay, point => Assert.InRange(point.X, -3.8f, 3.8f));
            Assert.All(inPlay, point => Assert.InRange(point.Y, 2.5f, 10.6f));
        }
    }

    void Crawl()
    {
        Play(FirstSnake);
        // Three seconds bring the first parts into view but not the last, which the test of who
        // can be hurt relies on.
        Driver.Wait(3);
    }
}

/*
 * Checks how balls move in the running game: bounces, pushes, freezing, slowdown and breaking on
 * the ground. Each test starts an empty level, spawns balls at chosen places and lets the driver
 * advance the time before it reads position and velocity.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Hits;

namespace Tumbrix.Game.Tests.Balls;

public sealed class BounceTests : FieldTest
{
    /// <summary>
    /// The rise depends on the level alone: a small ball dropped from 2 or from 11 comes up to the
    /// same 5.75, plus its radius.
    /// </summary>
    [Theory]
    [InlineData(0, 2, 5.75f)]
    [InlineData(0, 11, 5.75f)]
    [InlineData(3, 4, 11f)]
    public void A_ball_rises_to_the_height_of_its_size_wherever_it_fell_from(int level, float from, float rise)
    {
        PlayEmpty();
        List<float> shakes = [];
        Game.Signal<ShakeCameraSignal>().AddListener((_, power) => shakes.Add(power));
        var ball = Spawn(level, y: from);
        // The first wait ends at the bounce, when the speed turns upwards, and the second at the
        // peak, when it turns down again.
        Driver.Until(() => ball.GetVelocity().Y > 0, 3);
        Driver.Until(() => ball.GetVelocity().Y < 0, 3);
        Assert.Equal(rise + ball.View.GetScaledRadius(), ball.Transform.Position.Y, 0.45f);
        // One bounce gives one shake, stronger for larger balls: level 3 gives 4 × 0.03 = 0.12.
        Assert.Equal([(level + 1) * 0.03f], shakes);
    }

    /// <summary>
    /// Both contacts fall into one step, so each must turn its own part of the velocity without
    /// undoing the other.
    /// </summary>
    [Fact]
    public void A_ball_in_the_corner_bounces_off_wall_and_floor_without_sinking()
    {
        PlayEmpty();
        var ball = Spawn(level: 3, x: 2.8f, y: 1.7f);
        ball.SetInitialVelocity(new(2, -2));
        Driver.Step();
        Assert.True(ball.GetVelocity() is { X: -2, Y: > 0 });
        Assert.InRange(ball.Transform.Position.Y, 1.6f, 1.7f);
    }

    [Fact]
    public void A_pushed_ball_takes_up_its_old_speed_at_the_next_wall()
    {
        PlayEmpty();
        var ball = Spawn();
        ball.SetInitialVelocity(new(2, 0));
        // The source lies to the right of the ball, so the push goes left. The wall then brings
        // back the sideways speed of 2, not the 10 of the push.
        BallPush.Knock(ball, source: new(0.3f, 5, 0), force: 10);
        Assert.Equal(new(-10, 15), ball.GetVelocity());
        Driver.Until(() => ball.GetVelocity().X > 0, 2);
        Assert.Equal(2, ball.GetVelocity().X);
    }

    /// <summary>
    /// The second curve ends at 0, so the ball thaws only if the end of the freeze sets the value
    /// to 1 instead of reading it from the curve.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_frozen_ball_hangs_in_the_air_and_thaws_whatever_the_curve(bool neverReachesOne)
    {
        if (neverReachesOne)
            Game.With<GameCoreConfig>(core => core.FreezeRestoreCurve = Curve.Linear((0, 1), (1, 0)));
        PlayEmpty();
        var ball = Spawn(y: 9);
        ball.MoveController.ApplyFreeze(4);
        // A shorter freeze must not cut the longer one: the ball is still held back after 3.9
        // seconds.
        ball.MoveController.ApplyFreeze(1);
        Driver.Wait(3.9f);
        Assert.InRange(ball.Transform.Position.Y, 4.5f, 4.8f);
        Driver.Wait(1.2f);
        Assert.Equal((false, 1), (ball.MoveController.IsFreezed, ball.MoveController.FreezeValue));
    }

    /// <summary>
    /// The factor 0.5 comes from the first slowdown and the duration from the second, so half speed
    /// still holds after one second. The free ball falls alongside as the measure.
    /// </summary>
    [Fact]
    public void The_strongest_and_the_longest_slowdown_hold()
    {
        PlayEmpty();
        var free = Spawn(y: 12);
        var slowed = Spawn(y: 12);
        slowed.MoveController.ApplySlowdown(0.5f, 0.1f);
        slowed.MoveController.ApplySlowdown(0.8f, 3);
        Driver.Wait(1);
        Assert.Equal(free.GetVelocity().Y / 2, slowed.GetVelocity().Y, 0.01f);
    }

    [Fact]
    public void A_glass_ball_shatters_on_the_ground_and_an_ordinary_one_does_not()
    {
        PlayEmpty();
        var ordinary = Spawn(y: 1);
        Spawn(value: 1_000_000, y: 2, type: BallType.Glass);
        List<DamageSource> sources = [];
        Game.Signal<BallDestroyedSignal>().AddListener(info => sources.Add(info.DamageSource));
        Driver.Wait(1);
        Assert.Equal([DamageSource.Ground], sources);
        Assert.Equal([ordinary], Balls);
    }
}

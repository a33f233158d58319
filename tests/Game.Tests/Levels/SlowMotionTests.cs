/*
 * Checks how requests to slow, stop and resume time replace each other, by reading the time scale
 * after short waits. An immediate request takes effect at once, while others take a moment, so the
 * order of the calls decides the result.
 */
using Tumbrix.Game.Tests.Balls;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Game.Tests.Levels;

public sealed class SlowMotionTests : FieldTest
{
    SlowMotionManager SlowMotion => Game.Get<SlowMotionManager>();

    [Fact]
    public void Time_runs_again_after_a_defeat_in_slow_motion()
    {
        PlayEmpty();
        SlowMotion.SetSlowMotion(0.3f, immediate: true);
        SlowMotion.StopTime(immediate: true);
        SlowMotion.SetTemporarySlowMotion();
        Driver.Wait(0.5f);
        // Fits an even climb from 0.3 to 1 in one second: after half of it, 0.3 + 0.7 * 0.5 =
        // 0.65.
        Assert.Equal(0.65f, Time.Scale, 0.03f);
        Driver.Wait(0.6f);
        Assert.Equal(1, Time.Scale);
    }

    [Fact]
    public void Immediate_slow_motion_ends_a_change_that_is_under_way()
    {
        PlayEmpty();
        SlowMotion.SetSlowMotion(immediate: true);
        SlowMotion.SetToNormal(immediate: false);
        // If the change to normal speed went on, the scale would have left 0.3 after the second of
        // waiting.
        SlowMotion.SetSlowMotion(0.3f, immediate: true);
        Driver.Wait(1);
        Assert.Equal(0.3f, Time.Scale);
    }

    [Fact]
    public void At_half_speed_a_ball_moves_a_quarter_as_far()
    {
        PlayEmpty();
        var atFullSpeed = Drift();
        SlowMotion.SetSlowMotion(0.5f, immediate: true);
        // Half the speed in half the time makes a quarter of the way.
        Assert.Equal(atFullSpeed / 4, Drift(), 0.001f);

        float Drift()
        {
            var ball = Spawn(y: 9);
            ball.SetInitialVelocity(new(2, 0));
            Driver.Wait(0.25f);
            return ball.Transform.Position.X;
        }
    }

    [Fact]
    public void The_lock_lets_nothing_through_but_a_stop()
    {
        PlayEmpty();
        SlowMotion.PauseLocked = true;
        // Under the lock the stop still works, and the two requests after it are ignored, so the
        // scale reaches 0 and stays there.
        SlowMotion.StopTime(immediate: false);
        SlowMotion.SetToNormal(immediate: true);
        SlowMotion.SetSlowMotion(immediate: true);
        Driver.Wait(0.15f);
        Assert.Equal(0, Time.Scale);
        SlowMotion.PauseLocked = false;
        SlowMotion.SetToNormal(immediate: false);
        Driver.Wait(0.15f);
        Assert.Equal(1, Time.Scale);
    }
}

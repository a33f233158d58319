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
        Assert.Equal(0.65f, Time.Scale, 0.03f);
        Driver.Wait(0.6f);
        Assert.Equal(1, Time.Scale);
    }

    [Fact]
    public void The_lock_lets_nothing_through_but_a_stop()
    {
        PlayEmpty();
        SlowMotion.PauseLocked = true;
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

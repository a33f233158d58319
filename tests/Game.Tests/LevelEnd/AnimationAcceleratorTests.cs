/*
 * Checks that the accelerator speeds up registered tweens and animators by a factor of 1000 and
 * gives them back their own speed, either when the time runs out or on disposal.
 */
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.LevelEnd;

public sealed class AnimationAcceleratorTests : EngineTest
{
    readonly Driver driver = new();

    [Fact]
    public void A_speed_up_multiplies_each_own_speed_and_ends_on_real_time_after_the_last_tap()
    {
        using AnimationAccelerator accelerator = new();
        var tween = Tween.After(1, () => { });
        tween.TimeScale = 2;
        // With game time stopped, the speed-up can only end if it is measured in real time.
        Time.Scale = 0;
        accelerator.RegisterTween(tween);

        accelerator.SpeedUpAnimations(0.2f, fireAnimEvents: false);
        driver.Wait(0.15f);
        accelerator.SpeedUpAnimations(0.2f, fireAnimEvents: false);
        driver.Wait(0.15f);
        // The first speed-up would have ended at 0.2 s, but the second tap at 0.15 s moves the end
        // to 0.35 s. At 0.3 s the speed is still 2 * 1000, not multiplied twice.
        Assert.Equal(2000, tween.TimeScale);

        driver.Wait(0.1f);
        Assert.Equal((2, false), (tween.TimeScale, accelerator.IsSpeedingUpAnimations));
    }

    [Fact]
    public void Events_fire_on_the_spot_when_asked_and_nothing_stays_registered_after_disposal()
    {
        AnimationAccelerator accelerator = new();
        var animator = new SceneObject("Chest").Add<Animator>();
        animator.State("Open", new AnimationClip().Event(5, "Burst"));
        int bursts = 0;
        animator.On("Burst", () => bursts++);
        accelerator.RegisterAnimator(animator);

        accelerator.SpeedUpAnimations(0, fireAnimEvents: true);
        Assert.Equal((1, 1000), (bursts, animator.Speed));

        // Disposal takes the speed from 1000 back to 1, and the later SetSpeed no longer reaches
        // the animator.
        accelerator.Dispose();
        accelerator.SetSpeed(5, fireAnimEvents: true);
        Assert.Equal((1, 1), (bursts, animator.Speed));
    }
}

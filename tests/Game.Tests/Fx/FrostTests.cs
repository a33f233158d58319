/*
 * Follows the frost effect over the camera through its build-up, its pulse and its thaw, by
 * waiting and then reading the blend or the camera's passes.
 */
using Tumbrix.Gameplay.Fx;

namespace Tumbrix.Game.Tests.Fx;

public sealed class FrostTests : GameTest
{
    public FrostTests() => Game.Start();

    FrostEffectController Frost => Game.Get<FrostEffectController>();

    [Fact]
    public void It_builds_up_pulses_and_rests_and_a_second_freeze_begins_anew()
    {
        Frost.EnableFrostEffect();
        Driver.Wait(5);
        Frost.EnableFrostEffect();

        Assert.Single(Camera.Main!.Passes);
        // The waits add up to 0, 1.5, 2.5, 3.5, 8.5 and 10.5 seconds after the second freeze.
        foreach (var (seconds, blend) in new[] { (0, 0), (1.5f, 0.58f), (1, 0.68f), (1, 0.58f), (5, 0.68f), (2, 0f) })
        {
            Driver.Wait(seconds);
            Assert.Equal(blend, Frost.Look.Blend(), 0.01f);
        }
        Assert.True(Frost.IsOn);
    }

    [Fact]
    public void A_thaw_takes_it_off_the_camera_unless_it_freezes_again()
    {
        Frost.EnableFrostEffect();
        Driver.Wait(1);
        Frost.DisableFrostEffect();
        Driver.Wait(1);
        Frost.EnableFrostEffect();
        // A thaw is over within 1.3 seconds, so an uncancelled first one would have switched the
        // frost off by now.
        Driver.Wait(1);
        Assert.True(Frost.IsOn);

        Frost.DisableFrostEffect();
        Driver.Wait(1.3f);
        Assert.Empty(Camera.Main!.Passes);
    }
}

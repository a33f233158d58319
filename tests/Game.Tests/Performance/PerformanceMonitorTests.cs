/*
 * Draws frames at a fixed rate and checks which performance rating the monitor gives and which
 * physics step then applies. The rating may change only on the frame after a full window, so the
 * test looks just before and just after that frame.
 */
using Tumbrix.Gameplay.Performance;

namespace Tumbrix.Game.Tests.Performance;

public sealed class PerformanceMonitorTests
{
    [Theory]
    [InlineData(50, PerformanceRating.High, 0.02f)]
    [InlineData(40, PerformanceRating.Medium, 0.02f)]
    [InlineData(29, PerformanceRating.Low, 0.03f)]
    public void A_whole_window_of_frames_decides_the_rating_and_a_row_without_a_step_keeps_the_step(
        float pictures,
        PerformanceRating rating,
        float step
    )
    {
        using var game = new TestGame()
            .With<PerformanceMonitorConfig>(config =>
            {
                config.Enabled = true;
                config.SwitchRatingsMinCooldown = 0;
                // High has no row and Medium has a row without a step, so both stay at 0.02. Only
                // Low, reached at 29 pictures a second, changes the step to 0.03.
                config.PlayingStatePerformanceSettings = new()
                {
                    [PerformanceRating.Medium] = new(),
                    [PerformanceRating.Low] = new() { FixedDeltaTime = 0.03f },
                };
            })
            .Start()
            .Play();
        var monitor = game.Get<PerformanceMonitor>();
        Time.DrawnPerSecond = pictures;

        // One frame is skipped, the frame counter needs 121 more, and the frame after those causes the rating.
        game.Driver.Step(1 + 121);
        Assert.Equal(PerformanceRating.High, monitor.CurrentRating);
        game.Driver.Step();
        Assert.Equal(rating, monitor.CurrentRating);
        Assert.Equal(step, Time.FixedDelta);
    }
}

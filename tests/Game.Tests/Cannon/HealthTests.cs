/*
 * Runs the cannon with health switched on and checks what hits, a ball, a revive and a restart do
 * to its number, its display and its stored record. Tests read the live value through Health, hurt
 * the cannon with Hit or DropBall, and let Driver pass game time before they look at the display.
 * Health itself is read straight after a hit, without a wait.
 */
using Tumbrix.Gameplay.Cannon.Health;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Game.Tests.Cannon;

public sealed class HealthTests : CannonTest
{
    /// <summary>
    /// xUnit builds the class anew for each test, so the setting is in place before any Play().
    /// </summary>
    public HealthTests() => Game.With<CannonHealthConfig>(health => health.Enabled = true);

    float Health => Main.CannonModel.Health;

    [Fact]
    public void A_hit_costs_health_once_shows_on_the_bar_and_outlasts_a_restart()
    {
        Play();
        Assert.Equal(1000, Health);
        Hit(300);
        // Follows the first hit with no wait and costs nothing: 1000 - 300 leaves 700, not 400.
        Hit(300);
        Assert.Equal((700f, GameState.Playing), (Health, Game.State));
        Driver.Wait(0.8f);
        Assert.True(Main.HealthView.Text.IsOn);
        Assert.Equal("700", Main.HealthView.Text.Value);
        Assert.Equal("-300", Main.HealthView.DamageTexts[0].Value);
        Driver.Wait(1.2f);
        Assert.False(Main.HealthView.Text.IsOn);

        Game.Restart();
        Assert.Equal(700, Health, 0.01f);
    }

    [Fact]
    public void A_ball_costs_its_number_and_is_noted_as_the_cause()
    {
        Play();
        var level = Game.Get<LevelManager>().Model!;
        // Cleared first, so that the reason read at the end can only have come from the ball.
        level.LevelEndReason = LevelEndReason.None;
        DropBall(Main.Transform.Position.X, value: 120);
        Driver.Until(() => Health < 1000, seconds: 1);
        Assert.Equal((880f, LevelEndReason.NormalBall), (Health, level.LevelEndReason));
    }

    [Fact]
    public void A_revive_refills_it()
    {
        Play();
        // More than the cannon has: health stops at 0 and does not go to -4000.
        Hit(5000);
        Assert.Equal((0f, GameState.SecondChance), (Health, Game.State));
        Game.Signal<SecondChanceRequestedSignal>().Dispatch(default, default);
        Assert.Equal(1000, Health);
    }

    [Fact]
    public void Closing_the_game_over_a_wreck_does_not_save_a_dead_cannon()
    {
        Play();
        Hit(1000);
        Game.Restart();
        // The record keeps 0 after the restart, yet the cannon starts with 1000, so a stored zero
        // is not carried into the new game.
        Assert.Equal(0, Game.Record<CannonHealthData>().HealthPercentage);
        Assert.Equal(1000, Health);
    }

    [Fact]
    public void A_living_cannon_never_shows_zero()
    {
        Play();
        // Set directly to a value that plain rounding would show as "0".
        Main.CannonModel.Health = 0.4f;
        Driver.Wait(0.8f);
        Assert.Equal("1", Main.HealthView.Text.Value);
    }
}

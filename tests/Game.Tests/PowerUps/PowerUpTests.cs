/*
 * Runs timed power-ups in a started game and checks when they begin, renew, run out and end. The
 * constructor gives both timed kinds the same duration, starts a level and collects every
 * activation signal in one list. Each test then starts power-ups through the manager and lets game
 * time pass with the driver. Results are read from the manager's active state, the collected
 * activations and, for the ghost, the named sources that hold the cannon in that state.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Health;
using Tumbrix.Gameplay.Drops.Rules;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Game.Tests.PowerUps;

public sealed class PowerUpTests : GameTest
{
    /// <summary>
    /// Freeze and ghost both get this duration, so one theory can use the same waits for either.
    /// </summary>
    const float Seconds = 4;

    readonly List<PowerUpType> activated = [];
    readonly PowerUpManager powerUps;

    public PowerUpTests()
    {
        Game.With<PowerUpDropsConfig>(drops => drops.GhostPowerUpDuration = Seconds).Start().Play();
        powerUps = Game.Get<PowerUpManager>();
        Game.Get<LevelManager>().LevelParametersConfig.FreezeDuration = Seconds;
        Game.Signal<PowerUpActivated>().AddListener(activated.Add);
        // Time runs at full speed only while a finger is down. The cannon is a ghost, so that no ball can destroy it.
        InputQueue.Press(new(540, 400));
        Driver.Wait(1);
        Game.Get<CannonManager>().SetAllCannonsGhost("test");
    }

    [Theory]
    [InlineData(PowerUpType.Freeze)]
    [InlineData(PowerUpType.GhostCannon)]
    public void A_second_one_starts_the_full_time_again(PowerUpType type)
    {
        powerUps.StartPowerUp(type);
        Driver.Wait(Seconds - 1);
        powerUps.StartPowerUp(type);

        // The second start comes 3 seconds after the first. At 6.8 seconds the first run would be
        // long over, so being active proves a renewal; at 7.2 the second run, due to end at 7, is
        // over too.
        Driver.Wait(Seconds - 0.2f);
        Assert.True(powerUps.IsPowerUpActive(type));
        Driver.Wait(0.4f);
        Assert.False(powerUps.IsPowerUpActive(type));
        Assert.Equal([type, type], activated);
    }

    [Theory]
    [InlineData(PowerUpType.Freeze)]
    [InlineData(PowerUpType.GhostCannon)]
    public void It_outlasts_a_pause_but_not_the_level(PowerUpType type)
    {
        powerUps.StartPowerUp(type);
        Time.Scale = 0;
        // Twice the duration passes at time scale zero and must use up none of it.
        Driver.Wait(Seconds * 2);
        Time.Scale = 1;
        Assert.True(powerUps.IsPowerUpActive(type));

        Game.Get<GameStateManager>().ChangeGameState(GameState.GameOver);

        Assert.False(powerUps.IsPowerUpActive(type));
        // The constructor's own ghost source is called "test", so the check looks for the
        // power-up's name and not for an empty list.
        Assert.DoesNotContain(nameof(GhostPowerUpController), Game.Get<CannonGhostManager>().Sources);
    }

    [Fact]
    public void A_revives_short_ghost_does_not_cut_the_power_up_short()
    {
        var cannons = Game.Get<CannonManager>();
        powerUps.StartPowerUp(PowerUpType.GhostCannon);
        cannons.SetAllCannonsGhost("revive", time: 1, waitTime: 0.5f, setView: true);

        // Two seconds exceed the revive's 1 plus 0.5, yet the power-up's own source must still be
        // there.
        Driver.Wait(2);
        Assert.Contains(nameof(GhostPowerUpController), Game.Get<CannonGhostManager>().Sources);
        Driver.Wait(Seconds);
        Assert.False(powerUps.IsPowerUpActive(PowerUpType.GhostCannon));
    }

    [Fact]
    public void Each_falls_out_of_prize_balls()
    {
        var dealt = Game.Get<RemoteConfigsManager>().PowerUpDropsConfig.DropConfigs;
        // A type without an entry reads as zero, so absent and zero weights are both reported.
        var missing = Enum.GetValues<PowerUpType>().Where(type => powerUps.HasController(type) && dealt.GetValueOrDefault(type) <= 0);
        Assert.True(!missing.Any(), $"{nameof(PowerUpDropsConfig.DropConfigs)} lacks {string.Join(", ", missing)}.");
    }

    [Fact]
    public void A_locked_one_and_one_without_a_controller_do_nothing()
    {
        powerUps.LockPowerUp(PowerUpType.Freeze);
        powerUps.StartPowerUp(PowerUpType.Freeze);
        powerUps.StartPowerUp(PowerUpType.Coins);
        Assert.Empty(activated);

        powerUps.UnlockPowerUp(PowerUpType.Freeze);
        powerUps.StartPowerUp(PowerUpType.Freeze);
        Assert.Equal([PowerUpType.Freeze], activated);
    }
}

/*
 * Checks how long timed power-ups last: started twice, through a pause, past the end of a level
 * and next to another ghost effect. The constructor gives both kinds the same duration, starts a
 * level and records each activation. The tests then move time on with the driver and ask the
 * manager.
 */
namespace Tumbrix.Game.Tests.Perks;

public sealed class PowerUpTests : IDisposable
{
    const float Seconds = 4;

    readonly TestGame game = new TestGame().With<PowerUpDropsConfig>(drops => drops.GhostPowerUpDuration = Seconds).Start().Play();
    readonly List<PowerUpType> activated = [];
    readonly PowerUpManager powerUps;

    public PowerUpTests()
    {
        powerUps = game.Get<PowerUpManager>();
        game.Get<LevelManager>().LevelParametersConfig.FreezeDuration = Seconds;
        game.Signal<PowerUpActivated>().AddListener(activated.Add);
        // Time runs only under a finger, and no ball may end the level while a test waits.
        InputQueue.Press(new(540, 400));
        game.Driver.Wait(1);
        // Keeps the cannons out of reach for the whole test. The tests therefore look for the
        // power-up's own source and not just for any ghost.
        game.Get<CannonManager>().SetAllCannonsGhost("test");
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(PowerUpType.Freeze)]
    [InlineData(PowerUpType.GhostCannon)]
    public void A_second_one_starts_the_full_time_again(PowerUpType type)
    {
        powerUps.StartPowerUp(type);
        game.Driver.Wait(Seconds - 1);
        powerUps.StartPowerUp(type);

        // The first start would have run out one second into this wait, so being active after 3.8
        // seconds proves the restart.
        game.Driver.Wait(Seconds - 0.2f);
        Assert.True(powerUps.IsPowerUpActive(type));
        game.Driver.Wait(0.4f);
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
        // Twice the full duration passes at time scale zero and must not use up any of it.
        game.Driver.Wait(Seconds * 2);
        Time.Scale = 1;
        Assert.True(powerUps.IsPowerUpActive(type));

        game.Get<GameStateManager>().ChangeGameState(GameState.GameOver);

        Assert.False(powerUps.IsPowerUpActive(type));
        Assert.DoesNotContain(nameof(GhostPowerUpController), game.Get<CannonGhostManager>().Sources);
    }

    [Fact]
    public void A_revives_short_ghost_does_not_cut_the_power_up_short()
    {
        var cannons = game.Get<CannonManager>();
        powerUps.StartPowerUp(PowerUpType.GhostCannon);
        // This ghost is over after about 1.5 seconds. At 2 seconds the power-up's source must
        // still be there, and at 6 it has ended.
        cannons.SetAllCannonsGhost("revive", time: 1, waitTime: 0.5f, setView: true);

        game.Driver.Wait(2);
        Assert.Contains(nameof(GhostPowerUpController), game.Get<CannonGhostManager>().Sources);
        game.Driver.Wait(Seconds);
        Assert.False(powerUps.IsPowerUpActive(PowerUpType.GhostCannon));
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

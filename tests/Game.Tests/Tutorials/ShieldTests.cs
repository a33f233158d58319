using Tumbrix.Game.Tests.Cannon;

namespace Tumbrix.Game.Tests.Tutorials;

public class ShieldTests : CannonTest
{
    bool HasShield => Main.CannonShieldController.IsActive;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheShieldTakesOneHitAndIsRememberedForTheNextTry(bool refreshOnRetry)
    {
        Game.With<FtueShieldConfig>(config => (config.IsEnabled, config.RefreshOnRetry) = (true, refreshOnRetry));
        Play();
        Assert.True(HasShield);

        Hit();
        Assert.True(!HasShield && IsGhost && !Main.CannonModel.IsHit);
        Driver.Until(() => !IsGhost, seconds: 6);
        Hit();
        Assert.True(Main.CannonModel.IsHit);

        Game.Restart().Play();
        Assert.Equal(refreshOnRetry, HasShield);
    }

    [Fact]
    public void AnUnusedShieldIsNotCarriedIntoTheNextLevel()
    {
        Game.With<FtueShieldConfig>(config => config.IsEnabled = true);
        Play();

        Game.Get<LevelManager>().CompleteLevel();
        Enter(GameState.Waiting);
        Game.Play();
        Hit();

        Assert.True(Main.CannonModel.IsHit);
    }
}

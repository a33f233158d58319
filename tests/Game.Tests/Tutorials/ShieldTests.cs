/*
 * Tests the shield that saves a beginner's cannon from its first hit. Both tests use Hit for the
 * blow and tell a blocked one from a real one by the model's IsHit.
 */
using Tumbrix.Game.Tests.Cannon;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.LevelFlow.Tutorials;

namespace Tumbrix.Game.Tests.Tutorials;

public sealed class ShieldTests : CannonTest
{
    bool HasShield => Main.CannonShieldController.IsActive;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_shield_takes_one_hit_and_is_remembered_for_the_next_try(bool refreshOnRetry)
    {
        Game.With<FtueShieldConfig>(config =>
        {
            config.IsEnabled = true;
            config.RefreshOnRetry = refreshOnRetry;
        });
        Play();
        Assert.True(HasShield);

        Hit();
        Assert.False(HasShield);
        Assert.True(IsGhost);
        Assert.False(Main.CannonModel.IsHit);
        // A ghost cannot be hurt, so the second blow counts only after this phase has ended.
        Driver.Until(() => !IsGhost, seconds: 6);
        Hit();
        Assert.True(Main.CannonModel.IsHit);

        Game.Restart().Play();
        // A retry brings the shield back only when the setting allows it; otherwise the used one
        // stays used.
        Assert.Equal(refreshOnRetry, HasShield);
    }

    [Fact]
    public void An_unused_shield_is_not_carried_into_the_next_level()
    {
        Game.IsGivenFirstShield = true;
        Play();

        Game.Get<LevelManager>().CompleteLevel();
        Enter(GameState.Waiting);
        Game.Play();
        // The first hit of the new level must hurt, although the shield was never used in the
        // level before.
        Hit();

        Assert.True(Main.CannonModel.IsHit);
    }
}

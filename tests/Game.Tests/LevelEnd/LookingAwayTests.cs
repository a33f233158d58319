/*
 * Checks that losing the window's focus pauses a level, even when an intro or a video is what ends
 * meanwhile, and that closing the game after the last ball costs nothing. The focus tests switch
 * App.SetFocused and let time pass, then look at the game state, the time scale or the positions
 * of the balls.
 */
using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Drops.Kinds;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.LevelEnd;

/// <summary>The player switches to another window, or closes the game.</summary>
public sealed class LookingAwayTests : GameTest
{
    public LookingAwayTests() => Game.Start();

    [Fact]
    public void The_balls_wait_where_they_were_and_go_on_after_a_tap()
    {
        Game.Play(LevelType.Default);
        Driver.Until(() => Places().Count > 0);
        App.SetFocused(false);
        // Leaves the pause a second to take hold before the positions are noted.
        Driver.Wait(1);
        var places = Places();

        Driver.Wait(30);
        App.SetFocused(true);
        Driver.Wait(1);
        // Regaining the focus alone must not resume the level; that takes the tap below.
        Assert.Equal(places, Places());

        Driver.Tap("ResumeButton");
        Driver.Wait(1);
        Assert.Equal(GameState.Playing, Game.State);
        Assert.NotEqual(places, Places());
    }

    [Fact]
    public void A_level_whose_intro_ends_without_the_player_is_paused()
    {
        Driver.Tap("FtueTutorialPanel");
        App.SetFocused(false);

        Driver.Wait(10);

        Assert.Equal((GameState.Paused, 0), (Game.State, Time.Scale));
    }

    [Fact]
    public void So_is_one_whose_revive_video_ends_without_the_player()
    {
        // The level number has to be set before Play, which starts the level from it.
        Game.Record<LevelData>().Level = 10;
        Game.Play(LevelType.Default).Lose();
        Driver.Tap("VideoButton");
        App.SetFocused(false);

        Driver.Wait(10);
        Assert.Equal((GameState.Paused, 0), (Game.State, Time.Scale));

        App.SetFocused(true);
        Driver.Tap("ResumeButton");
        Driver.Until(() => Time.Scale > 0, seconds: 1);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.5f)]
    [InlineData(3)]
    public void Closing_right_after_the_last_ball_keeps_the_win_and_all_its_coins(float secondsLater)
    {
        Game.Play(LevelType.Default).PlayOut(Skill.Sure);
        // Adds up the coins still falling, before any time passes. Later they would move to the
        // wallet and the sum would depend on the wait: with 30 in the wallet and 12 on the way, 42
        // is expected after 0, 0.5 and 3 seconds alike.
        int onTheWay = Game.Get<DropManager>()
            .Drops.OfType<CoinDrop>()
            .Where(drop => !drop.IsPickedUp)
            .Sum(drop => (int)drop.DropData.Value);
        int earned = Coins() + onTheWay;
        Driver.Wait(secondsLater);

        Game.Restart();

        Assert.Equal((2, earned), (Game.Get<LevelManager>().LevelNumber, Coins()));
    }

    int Coins() => (int)Game.Get<InventoryManager>().Get(InventoryType.Coin);

    /// <summary>
    /// Builds a new list at each call, so an earlier result stays as it was and can be compared
    /// with a later one.
    /// </summary>
    List<Vector3> Places() => [.. Game.Get<BallSpawnManager>().Balls.Select(ball => ball.Transform.Position)];
}

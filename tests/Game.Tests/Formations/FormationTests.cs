/*
 * Plays the first snake level, 13, and the first level of falling blocks, 28, through the same
 * script and checks the outcomes they share. Each test starts a level with Play, lets game time
 * pass with Driver and then reads the state from Levels, Balls, Scene or Attempts. Winning is done
 * by killing the balls one at a time, and losing by leaving them alone. The rise of Attempts from
 * 0 to 1 marks the moment at which the formation has arrived and the try counts.
 */
using Tumbrix.Game.Tests.Balls;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Cannon.Health;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Blocks;
using Tumbrix.Gameplay.Modes.Blocks.Looks;
using Tumbrix.Gameplay.Modes.Snake.Looks;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Meta.Revives;
using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Formations;

/// <summary>Tests what the snake levels and the levels of falling blocks have in common.</summary>
public sealed class FormationTests : FieldTest
{
    readonly SentEvents events = [];

    /// <summary>
    /// The platform's analytics are swapped for the list in events while the test object is built,
    /// thus before a test calls Play, so that the finish report of a level can be looked up by
    /// name.
    /// </summary>
    public FormationTests() => Game.ChangePlatform = platform => platform with { Analytics = events };

    public static TheoryData<int> FirstLevels => [13, 28];

    long Attempts => Game.Get<StatManager>().GetStat(StatType.LevelAttempts);

    [Theory]
    [InlineData(13, "snake_level_finish", LevelEndReason.SnakeKilled)]
    [InlineData(28, "falling_block_level_finish", LevelEndReason.FallingBlocksDestroyed)]
    public void Shot_to_pieces_it_gives_its_prizes_and_a_chest(int level, string report, LevelEndReason reason)
    {
        Play(level);
        Driver.Until(() => Spawner.IsAllBallsSpawned);
        // Balls without drops count as carrying none. The sums must be taken now, while all balls
        // are spawned and none has been killed.
        var carried = Balls.SelectMany(ball => ball.Model.Drops ?? []).ToLookup(drop => drop.Type, drop => drop.Amount);
        Assert.Equal(Levels.CurrentLevelCoins * 7, carried[LevelDropType.Coin].Sum(), tolerance: 1);
        Assert.Equal(5, carried[LevelDropType.Diamond].Sum());
        // Held from before the win, because by the time the reason is checked the level number has
        // already moved on to the next level.
        var model = Levels.Model!;

        // At most one ball dies per step, and a step in which no ball can take damage just lets
        // time pass. Running into the limit of 120 does not fail here but in the assertions below,
        // as the level number has then not risen.
        while (Game.State == GameState.Playing && Time.Now < 120)
        {
            if (Balls.FirstOrDefault(ball => ball.Model.CanTakeDamage) is { } next)
                Kill(next);
            Driver.Step();
        }

        Assert.Equal(level + 1, Levels.LevelNumber);
        Assert.Equal(reason, model.LevelEndReason);
        Assert.Single(events, sent => sent.Name == report);
        Driver.Until(() => Ui.IsShown<OpenChestPopupNoHud>(), 5);
    }

    [Theory]
    [InlineData(13, LevelEndReason.SnakeEscaped)]
    [InlineData(28, LevelEndReason.FallingBlocksFelt)]
    public void Left_alone_it_warns_and_then_wrecks_the_cannon_even_across_a_pause(int level, LevelEndReason reason)
    {
        Game.With<CannonHealthConfig>(health => health.Enabled = true);
        Play(level);
        Driver.Until(() => Ui.IsShown<GameplayTextAlert>(), 60);
        // The alert must come before the try is counted, so the player is warned while the level
        // can still be left without a cost.
        Assert.Equal(0, Attempts);
        Driver.Until(() => Attempts > 0, 20);
        Assert.All(Balls, ball => Assert.True(ball.View.VisibilityTracker!.HasBecomeVisibleAtLeastOnce));

        // The pause falls between the counted try and the defeat. After it the game must still end
        // within one second, and Attempts must still be 1 at the end, so resuming does not count
        // the try again.
        Enter(GameState.Paused);
        Driver.Wait(1);
        Enter(GameState.Playing);
        Game.Until(GameState.GameOver, seconds: 1);

        Assert.Equal(reason, Levels.Model!.LevelEndReason);
        Assert.NotEmpty(Balls);
        // Balls are still there at the moment of defeat and have up to 30 seconds to go.
        Driver.Until(() => Balls.Count == 0, 30);
        Assert.Equal(1, Attempts);
    }

    [Theory]
    [MemberData(nameof(FirstLevels))]
    public void Leaving_as_it_arrives_spoils_nothing_of_the_next_level(int level)
    {
        Play(level);
        Driver.Until(() => Attempts > 0, 60);
        // Leaves in the middle of the arrival, when the track, the alarm and the camera's quad may
        // be in use. The default level that follows must find none of them, and its balls must
        // move and show their first overlay.
        Enter(GameState.GameOver);
        Enter(GameState.Waiting);
        Game.Play(LevelType.Default);
        Driver.Wait(3);

        Assert.Equal(GameState.Playing, Game.State);
        Assert.NotEmpty(Balls);
        Assert.All(Balls, ball => Assert.True(ball.MoveController.IsEnabled));
        Assert.All(Balls.Select(ball => ball.View).OfType<BallView>(), view => Assert.True(view.Overlays[0].Renderer.IsEnabled));
        Assert.Empty(Scene.All<SnakeTrack>());
        Assert.Empty(Scene.All<BlocksAlarm>());
        Assert.Null(Game.Get<FallingBlocksCameraController>().Quad);
        Game.Get<PowerUpManager>().StartPowerUp(PowerUpType.Freeze);
        Assert.True(Game.Get<PowerUpManager>().IsPowerUpActive(PowerUpType.Freeze));
    }

    [Theory]
    [MemberData(nameof(FirstLevels))]
    public void A_revive_after_its_arrival_does_not_leave_a_level_without_an_end(int level)
    {
        Play(level);
        Levels.LevelParametersConfig.UseSecondChance = true;
        Game.Until(GameState.SecondChance, seconds: 90);
        Driver.Wait(1);

        Game.Signal<SecondChanceRequestedSignal>().Dispatch(ReviveMode.Free, default);
        Game.Until(GameState.Playing, seconds: 5);

        // Either state is accepted as an end, since what matters is that the revived level does
        // not go on for ever.
        Driver.Until(() => Game.State is GameState.SecondChance or GameState.GameOver, 10);
    }

    [Theory]
    [MemberData(nameof(FirstLevels))]
    public void A_freeze_brings_it_to_rest(int level)
    {
        Play(level);
        Driver.Wait(3);
        Game.Get<PowerUpManager>().StartPowerUp(PowerUpType.Freeze);
        // The formation gets 2.5 seconds to come to a halt. After that the first ball must be at
        // exactly the same place 2.2 seconds later, without tolerance.
        Driver.Wait(2.5f);
        var place = Balls[0].Transform.Position;

        Driver.Wait(2.2f);

        Assert.Equal(place, Balls[0].Transform.Position);
    }

    [Theory]
    [MemberData(nameof(FirstLevels))]
    public void Arrows_point_at_the_bubbles_in_the_first_two_tries_also_over_restarts(int level)
    {
        Play(level);
        List<bool> hadArrows = [];
        for (var i = 0; i < 3; i++)
        {
            Driver.Until(() => Spawner.IsAllBallsSpawned);
            // Looked up before the restart, when all balls have spawned. The three rounds give
            // true, true and false, so the arrows are gone at the third try.
            hadArrows.Add(Scene.All<ArrowIndicator>().Any());
            Game.Restart();
            // The level is written again after each restart and before Play, so that all three
            // rounds play the same one.
            Game.Record<LevelData>().Level = level;
            Game.Play();
        }

        Assert.Equal([true, true, false], hadArrows);
    }
}

/*
 * Plays ball and block levels in a simulated game and checks how balls enter the field, split,
 * leave it and let a level end. A test writes its presets with Use or UseBlocks, starts a level
 * with Play, PlayEmpty or PlayBlocks, and lets Driver step time until the field in Balls has the
 * expected shape. Presets and configuration are put in place before Play, because the level takes
 * its balls from them. Kill removes a ball directly, so the results rest on the spawning rules and
 * not on shooting.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Tuning;
using Tumbrix.Gameplay.Modes.Blocks;
using Tumbrix.Gameplay.Modes.Bosses;
using Tumbrix.Meta.Economy;

namespace Tumbrix.Game.Tests.Balls;

public sealed class SpawningTests : FieldTest
{
    /// <summary>
    /// The ball starts beyond the right edge at 4.5 and stays Appearing until it has moved in by
    /// 1.2672, to about x = 3.23. Its negative speed shows that it flies on to the left, away from
    /// its own side.
    /// </summary>
    [Fact]
    public void A_ball_glides_in_from_its_presets_side_and_then_flies_across()
    {
        var preset = Preset("a", 2);
        preset.RightSpawn = true;
        Use(preset);
        Play();
        Driver.Until(() => Balls.Count == 1);
        var ball = (BallController)Balls[0];
        Assert.Equal(BallState.Appearing, ball.Model.State);
        Assert.True(ball.Transform.Position.X > 4.5f);

        Driver.Until(() => ball.Model.State == BallState.Normal, 3);
        Assert.Equal(4.5f - 1.2672f, ball.Transform.Position.X, 0.05f);
        Assert.Equal(-1.935f, ball.GetVelocity().X);
    }

    [Fact]
    public void Presets_wait_for_room_and_the_last_ball_completes_the_level()
    {
        var (first, second) = (Preset("a", 0, 0, 0), Preset("b", 0));
        first.MaxBallInScreen = 2;
        second.MinBallInScreenToStartSpawn = 1;
        Use(first, second);
        Play(level: 12);
        List<(int, int)> completed = [];
        Game.Signal<LevelCompleteSignal>().AddListener((from, to) => completed.Add((from, to)));

        // There are four balls in all, three from the first preset and one from the second. The
        // third fills the place freed by the first kill, and the fourth comes once a single ball
        // is left. The percentage counts balls gone from the field, so (4, 2) gives 100 * 2 / 4 =
        // 50.
        foreach (var (spawned, onField) in new[] { (2, 2), (3, 2), (4, 2), (4, 1) })
        {
            Driver.Wait(0.5f);
            Assert.Equal((spawned, onField, GameState.Playing), (Levels.Model!.SpawnedBallsCount, Balls.Count, Game.State));
            Assert.Equal(100 * (spawned - onField) / 4, Levels.GetLevelPercentPassed(100));
            Kill(Balls[0]);
        }
        Assert.Equal([(12, 13)], completed);
        // A restarted game reads its progress from the save, so this shows that completing the
        // level also stored it.
        Assert.Equal(13, Game.Restart().Get<LevelManager>().LevelNumber);
    }

    [Fact]
    public void Presets_without_balls_or_without_room_hold_no_level_up()
    {
        var cramped = Preset("b", 0);
        // No ball fits under a maximum of 0, and no count of balls gets down to -1. Taken
        // literally, these limits would block the preset and the level for good, yet its ball has
        // to come within 2 seconds.
        cramped.MaxBallInScreen = 0;
        cramped.MinBallInScreenToStartSpawn = -1;
        Use(Preset("a"), cramped, Preset("c"));
        Play();
        Driver.Until(() => Balls.Count == 1, 2);
        Kill(Balls[0]);
        Driver.Until(() => Levels.LevelNumber == 2, 2);
    }

    [Theory]
    [InlineData(LevelType.Default)]
    [InlineData(LevelType.BossRoll)]
    public void A_level_with_nothing_to_spawn_leads_back_to_the_menu(LevelType type)
    {
        Use(Preset("a"));
        // The preset without balls empties the default level, and clearing the bosses does the
        // same for BossRoll. The level number must stay at 1, as an empty level is not a won one.
        Game.Start().Get<BossInfoCollection>().Bosses.Clear();
        Game.Play(type);
        Game.Until(GameState.Waiting, 2);
        Assert.Equal(1, Levels.LevelNumber);
        Assert.Contains(Game.TakeErrors(), error => error.Contains("nothing to spawn", StringComparison.Ordinal));
    }

    /// <summary>
    /// Halving rounds down but stops at 1: a value of 9 gives 4, and 1 gives 1. From heights 3 and
    /// 6 the lift is the same, while on the ground it is 2.5 times as strong, 4.257 * 2.5 =
    /// 10.6425.
    /// </summary>
    [Theory]
    [InlineData(9, 6, 4, 4.257f)]
    [InlineData(1, 3, 1, 4.257f)]
    [InlineData(9, 0, 4, 10.6425f)]
    public void A_ball_splits_into_halves_that_jump_higher_near_the_ground(long value, float height, long half, float lift)
    {
        PlayEmpty();
        Kill(Spawn(level: 2, value, y: height));
        Assert.All(Balls, ball => Assert.Equal((1, 1, half), (ball.Model.Level, ball.Model.BallId, ball.Model.Value)));
        Assert.Equal([-1.935f, 1.935f], Balls.Cast<BallController>().Select(ball => ball.GetVelocity().X));
        Assert.Equal(lift, ((BallController)Balls[0]).GetVelocity().Y, 0.001f);
        Assert.Equal(0, Levels.Model!.BlastedBallCount);
    }

    /// <summary>
    /// The parent bursts at -4.4, so near the edge at -4.5 that its left half begins outside. The
    /// flag IsMovingOffScreen marks such a half until it has come in.
    /// </summary>
    [Fact]
    public void A_half_born_in_the_wall_comes_in_without_a_jump()
    {
        PlayEmpty();
        Kill(Spawn(level: 3, x: -4.4f));
        var left = Balls[0];
        Assert.True(left.Model.IsMovingOffScreen);
        Driver.Step();
        Assert.InRange(left.Transform.Position.X, -5.1f, -4.9f);
        Driver.Until(() => !left.Model.IsMovingOffScreen, 2);
    }

    [Fact]
    public void A_ball_destroyed_on_its_way_in_leaves_its_object_alone()
    {
        PlayEmpty();
        var entering = Spawner.SpawnBallFromEdge(BallType.Normal, 0, 0, 5)!;
        var model = entering.Model;
        Kill(entering);
        var next = Spawn();
        Assert.Same(entering, next);
        // The object now belongs to the next ball, as Assert.Same shows. Finishing the entry of
        // the old model must therefore leave it alone; a leftover move would take the new ball
        // away from x = 0 within the second that follows.
        Spawner.ForceFinishAppearing(model);
        Driver.Wait(1);
        Assert.Equal((0, BallState.Blasted), (next.Transform.Position.X, model.State));
    }

    [Fact]
    public void A_prize_ball_opens_its_preset_and_neither_splits_nor_counts()
    {
        var second = Preset("b", 0);
        second.ForceSpawnPowerUpBall = true;
        Use(Preset("a", 0), second);
        Game.With<EconomyConfig>(economy => economy.CoinsPowerUpLevelLimit = economy.DiamondsPowerUpLevelLimit = 0);
        Play(level: 3);
        // One ball from each of the two presets and the prize ball make three. Killing the prize
        // leaves two, so it has no halves.
        Driver.Until(() => Balls.Count == 3, 2);
        var prize = Balls.Single(ball => ball.Model.BallType == BallType.PowerUp);
        Assert.Equal(3 * (3 + 2 * 9), prize.Model.Value);
        Kill(prize);
        Assert.Equal((2, 0), (Balls.Count, Levels.Model!.BlastedBallCount));
    }

    /// <summary>
    /// The level does not end in the same instant as its last block, which leaves time to change
    /// the state in between. A pause delays the completion until play resumes, and going to Waiting
    /// cancels it, so the level stays 1.
    /// </summary>
    [Theory]
    [InlineData(GameState.Playing, 2)]
    [InlineData(GameState.Paused, 2)]
    [InlineData(GameState.Waiting, 1)]
    public void A_late_completion_waits_out_a_pause_and_is_dropped_on_leaving(GameState meanwhile, int levelAfter)
    {
        PlayBlocks();
        Kill(Balls[0]);
        Assert.Equal(GameState.Playing, Game.State);
        Enter(meanwhile);
        Driver.Wait(1);
        if (meanwhile == GameState.Paused)
        {
            Assert.Equal(1, Levels.LevelNumber);
            Enter(GameState.Playing);
            Driver.Step(2);
        }
        Assert.Equal(levelAfter, Levels.LevelNumber);
    }

    [Fact]
    public void A_block_whose_cell_is_outside_the_grid_can_be_hit_all_the_same()
    {
        var homeless = Preset("a", 6);
        homeless.BallTypes[0].PositionX = 99;
        UseBlocks(homeless);
        Play(type: LevelType.FallingBlocks);
        Driver.Until(() => Balls is [{ Model.CanTakeDamage: true }], 20);

        Assert.InRange(Balls[0].Transform.Position.X, -Field.HalfWidth, Field.HalfWidth);
    }

    [Fact]
    public void Smaller_and_newer_balls_are_drawn_in_front()
    {
        PlayEmpty();
        BallController[] backToFront = [Spawn(level: 3), Spawn(level: 3), Spawn(level: 1), Spawn(level: 0)];
        var late = Spawn(level: 2);
        // The late ball of level 2 belongs between the levels 3 and 1, hence the insertion after
        // the first two. Strictly rising ranges mean that no two balls share a sorting order.
        var orders = backToFront.Take(2).Append(late).Concat(backToFront.Skip(2)).Select(ball => ball.View.MinMaxSortingOrders).ToList();
        Assert.All(orders.Zip(orders.Skip(1)), pair => Assert.True(pair.First.Max < pair.Second.Min));
    }

    void UseBlocks(LevelPreset preset)
    {
        Use(preset);
        Game.With<FallingBlocksConfig>(config => config.IsEnabled = true);
        Game.With<FallingBlocksLevelPresetsConfig>(config => config.LevelParams = [Row(preset)]);
    }

    void PlayBlocks()
    {
        UseBlocks(Preset("a", 6));
        Play(type: LevelType.FallingBlocks);
        // Waits until the field holds exactly one block and that block can be hurt.
        Driver.Until(() => Balls is [{ Model.CanTakeDamage: true }], 20);
    }
}

/*
 * Checks the falling blocks mode, from the placing of single blocks to whole rows that sink from a
 * portal to the ground. Two tests call BlockPlacer and RowsAnimator directly; the others play a
 * level, let time run through Driver and read the rows from BlockRowManager. Heights are measured
 * in steps, so a row's step can be compared with the portal's. Changes to the configuration come
 * before FallOnce, which starts the level.
 */
using Tumbrix.Game.Tests.Balls;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Modes.Blocks;
using Tumbrix.Gameplay.Modes.Blocks.Rows;

namespace Tumbrix.Game.Tests.Blocks;

public sealed class BlocksTests : FieldTest
{
    /// <summary>
    /// Playing this level number brings up falling blocks without naming a level type.
    /// </summary>
    const int FirstBlocks = 28;

    BlockRowManager Rows => Game.Get<BlockRowManager>();
    FallingBlocksCameraController Portal => Game.Get<FallingBlocksCameraController>();

    /// <summary>
    /// The first block gets row 1, and asking for the same cell again yields another position.
    /// After NextChunk even the cell (-1, -1) lands in row 4, above the rows 1 and 2 handed out
    /// before.
    /// </summary>
    [Fact]
    public void Chunks_are_stacked_and_a_taken_cell_sends_a_block_elsewhere()
    {
        var placer = new BlockPlacer(baseLine: 8.4f);

        var (row, place) = placer.Place(6, new(2, 1))!.Value;
        Assert.Equal(1, row);
        Assert.Equal(0, Vector2.Distance(new(-0.73f, 10.6f), place), 0.001f);
        Assert.NotEqual(place, placer.Place(6, new(2, 1))!.Value.Position);
        Assert.Equal(2, placer.Place(9, new(4, 2))!.Value.Row);

        placer.NextChunk();
        Assert.Equal(4, placer.Place(6, new(-1, -1))!.Value.Row);
    }

    /// <summary>
    /// The last entry belongs to the top row. With 20 rows in 1 second it reaches the limit of 0.5;
    /// with 4 rows in 0.7 seconds it is 0.1897, below the limit of 0.35.
    /// </summary>
    [Theory]
    [InlineData(4, 0.7f, false, 0.1897f)]
    [InlineData(20, 1, true, 0.5f)]
    public void The_top_row_starts_last_but_within_half_of_the_fall(int rows, float seconds, bool hasCurve, float lastDelay) =>
        Assert.Equal(lastDelay, new RowsAnimator(new()).GetDelays(rows, seconds, hasCurve ? Curve.Constant(1) : null)[^1], 0.0001f);

    [Fact]
    public void Each_block_that_reaches_the_ground_is_reported_once()
    {
        Play(FirstBlocks);
        List<(BallModel Block, float Height)> landings = [];
        Game.Signal<BallGroundHitSignal>().AddListener((ball, place) => landings.Add((ball.Model, place.Y)));
        Driver.Until(() => Rows.GetFirstRow()?.CurrentYStep < 1.01f, 60);
        Assert.Empty(landings);
        // The models are noted while the blocks still exist, to be looked up among the landings
        // once the field is empty.
        var lowest = Rows.GetFirstRow()!.Blocks.ConvertAll(block => block.Model);

        Driver.Until(() => Balls.Count == 0, 30);

        Assert.All(lowest, block => Assert.Contains((block, 0), landings));
        Assert.Distinct(landings);
    }

    [Fact]
    public void Blocks_can_be_hurt_below_the_portal_alone()
    {
        FallOnce();

        Assert.Equal(6, Rows.GetFirstRow()!.CurrentYStep, 0.001f);
        foreach (var row in Rows.AllRows)
            Assert.All(row.Blocks, block => Assert.Equal(row.Step < Portal.PortalStep, block.Model.CanTakeDamage));
    }

    [Fact]
    public void A_wave_lifts_the_rows_once_and_what_is_too_high_comes_back()
    {
        FallOnce();
        Driver.Until(() => Rows.GetFirstRow()!.CurrentYStep == 3, 20);
        var mover = Game.Get<FallingBlocksMoveController>();

        // Both pushes carry the number 1 and count as one wave, so the row rises from step 3 to 5
        // and no further. The push numbered 2 is a new wave; its force of 12 would carry the row
        // far up, but it settles at step 6, where the first fall had left it.
        mover.PushBlocks(new(Balls[0].View.Collider, 1), force: 2.5f);
        mover.PushBlocks(new(Balls[0].View.Collider, 1), force: 2.5f);
        Driver.Wait(0.2f);
        Assert.Equal(5, Rows.GetFirstRow()!.CurrentYStep, 0.001f);

        mover.PushBlocks(new(Balls[0].View.Collider, 2), force: 12);
        Driver.Wait(0.5f);
        Assert.Equal(6, Rows.GetFirstRow()!.CurrentYStep, 0.001f);
    }

    [Fact]
    public void Rows_come_out_even_where_they_are_allowed_to_stay_as_high_as_the_portal()
    {
        Game.With<FallingBlocksConfig>(config => config.MaxRowsAmount = 10);
        FallOnce();

        // Killing changes Balls, so the targets are copied to a list before the first one goes.
        Balls.Where(ball => ball.Model.CanTakeDamage).ToList().ForEach(Kill);
        Driver.Wait(0.5f);

        Assert.Contains(Balls, ball => ball.Model.CanTakeDamage);
    }

    [Fact]
    public void The_portal_closes_behind_the_last_row()
    {
        Game.With<FallingBlocksLevelPresetsConfig>(config => config.LevelParams[0].LevelPresetCapacity = 1);
        FallOnce();
        Assert.NotNull(Portal.Quad);

        Driver.Until(() => Portal.Quad is null, 8);

        Assert.Equal(GameState.Playing, Game.State);
    }

    void FallOnce()
    {
        Play(FirstBlocks);
        Driver.Wait(1.6f);
    }
}

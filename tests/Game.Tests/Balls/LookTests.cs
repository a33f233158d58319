/*
 * Checks what balls, prize balls and blocks show: label, colour, size, flash, drawing order and
 * shape. The tests spawn a ball in an empty level, hit it or call its view directly, and compare
 * the view after a set number of steps or seconds. Several clear the field and spawn again,
 * because balls are reused and must not carry traces of their last life.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.Modes.Blocks;
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Game.Tests.Balls;

public sealed class LookTests : FieldTest
{
    /// <summary>
    /// The label shortens and rounds, 1,250,000 to "1.3m", and the colour follows the remaining
    /// value down to its third step at 5.
    /// </summary>
    [Fact]
    public void A_ball_shows_its_number_upright_and_cools_as_it_is_hit()
    {
        PlayEmpty();
        var ball = Spawn(value: 1_250_000);
        var view = (BallView)ball.View;
        var colors = Game.Get<PrefabReferences>();
        Assert.Equal(("1.3m", colors.BallColorStep1), (view.Label!.Value, view.Color));
        for (var i = 0; i < 20; i++)
        {
            Driver.Wait(0.3f);
            // DeltaAngle measures the shortest way round, so 359 degrees counts as -1. The label
            // may sway by 11 degrees but not turn with the ball.
            Assert.InRange(Mathf.DeltaAngle(0, view.Label.Transform.Angle), -11, 11);
        }
        Damage(ball, 1_249_995);
        Assert.Equal(("5", colors.BallColorStep3), (view.Label.Value, view.Color));
    }

    [Fact]
    public void A_balls_own_answer_to_a_hit_makes_no_garbage()
    {
        PlayEmpty();
        var ball = Spawn(value: 5000);
        // Without score and damage, only the ball itself reacts to the hits.
        ball.Model.UseForScore = false;
        // The first hit pays for one-time allocations before the count begins.
        Damage(ball, 0);
        var before = GC.GetAllocatedBytesForCurrentThread();
        // Lowering the value by hand and hitting with 0 makes the label change each time without
        // real damage. These are 4999 hits, so 8000 bytes leave less than two bytes for each, too
        // little for even one object per hit.
        for (; ball.Model.Value > 1; ball.Model.Value--)
            Damage(ball, 0);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 8000);
    }

    [Fact]
    public void A_critical_hit_flashes_for_two_frames_and_nothing_is_left_for_the_next_ball()
    {
        PlayEmpty();
        var ball = Spawn();
        var body = ((BallView)ball.View).MainSprite;
        // Read before the hit, as the colour the body must return to.
        var color = body.Color;
        ball.View.ShakeOnHit(isCriticalDamage: true);
        Driver.Step();
        // A refresh in the middle of the flash must not put the old colour back early.
        ball.View.Refresh();
        Driver.Step();
        // The body turns white. It gets no flash, because a flash would wash out its outline. The view keeps its colour for the sparks.
        Assert.Equal((Color.White, 0, color), (body.Color, body.Flash.A, ball.View.Color));
        Driver.Step();
        Assert.Equal(color, body.Color);

        ball.View.ShakeOnHit(isCriticalDamage: false);
        ball.View.AnimateCannonHit();
        Driver.Step(3);
        Assert.True(body.Transform.LocalScale.X > 1.05f);
        // The ball is cleared while still swollen. Spawning returns the same object, so its scale,
        // flash and label colour must have been reset.
        Spawner.ClearBalls();
        Assert.Same(ball, Spawn());
        Assert.Equal((1, 0, Color.White), (body.Transform.LocalScale.X, body.Flash.A, ((BallView)ball.View).Label!.Color));
    }

    /// <summary>
    /// Unlike a normal ball, a prize ball flashes at 0.6 and keeps its scale of 1.
    /// </summary>
    [Fact]
    public void A_critical_hit_lights_up_a_prize_ball_but_does_not_swell_it()
    {
        PlayEmpty();
        var view = (PowerUpBallView)Spawn(type: BallType.PowerUp).View;
        view.ShakeOnHit(isCriticalDamage: true);
        Driver.Step();
        Assert.Equal((0.6f, 1), (view.MainSprite.Flash.A, view.MainSprite.Transform.LocalScale.X));
    }

    /// <summary>
    /// The ball starts with 100, and its scale grows evenly with the damage: 0.44 + 50 × 0.0066 =
    /// 0.77, and 0.44 + 90 × 0.0066 = 1.034. The gold must stay hidden at half damage, since it
    /// gives the prize away.
    /// </summary>
    [Theory]
    [InlineData(0, "ball/prize-0", 0.44f, false)]
    [InlineData(50, "ball/prize-2", 0.77f, false)]
    [InlineData(90, "ball/prize-3", 1.034f, true)]
    public void A_prize_ball_swells_and_cracks_and_shows_its_gold_last(long damage, string sprite, float scale, bool isGold)
    {
        PlayEmpty();
        var ball = Spawn(type: BallType.PowerUp, prize: PowerUpType.Coins);
        Damage(ball, damage);
        var view = (PowerUpBallView)ball.View;
        Assert.Equal(
            ("?", sprite, isGold),
            (view.Label.Value, view.MainSprite.Sprite!.Name, view.Color == PowerUpColorHelper.CoinsGoldColor)
        );
        Assert.Equal(scale, ball.Transform.LocalScale.X, 0.001f);
    }

    [Fact]
    public void A_prize_ball_takes_its_effects_along_and_its_hits_leave_the_small_balls_in_front()
    {
        PlayEmpty();
        var prize = Spawn(value: 200, type: BallType.PowerUp, prize: PowerUpType.Coins);
        var light = (FxObjectWithRendererSortingOrder)Game.Get<FxManager>().Pools.Pop(FxEnum.FxDroneMergeLight1, default)!;
        prize.View.AttachedFx.AddFxObject(light);

        // 199 single hits, so that any drift in the drawing order would add up.
        while (prize.Model.Value > 1)
            Damage(prize, 1);

        int label = ((PowerUpBallView)prize.View).Label.Order;
        // The attached light must follow the ball's order, one above the label, with the offsets
        // between its parts kept.
        Assert.All(light.RendererSortingOrder, part => Assert.Equal(label + 1 + part.Offset, part.Renderer.Order));
        // The two ranges may not overlap: the larger ball lies wholly behind the smaller one.
        Assert.True(Spawn(level: 1).View.MinMaxSortingOrders.Max < Spawn(level: 0).View.MinMaxSortingOrders.Min);
    }

    /// <summary>
    /// The second life starts at height 30, out of view. A flag left over from the first life would
    /// claim that the ball had been seen.
    /// </summary>
    [Fact]
    public void A_ball_remembers_having_been_seen_for_one_life()
    {
        PlayEmpty();
        var ball = Spawn();
        Driver.Step(2);
        Assert.True(ball.View.VisibilityTracker!.HasBecomeVisibleAtLeastOnce);

        Spawner.ClearBalls();
        Assert.Same(ball, Spawn(y: 30));
        Driver.Step(2);
        Assert.False(ball.View.VisibilityTracker.HasBecomeVisibleAtLeastOnce);
    }

    /// <summary>
    /// The weights follow the total damage: 25 of 100 gives (50, 0), and 75 gives (100, 50), so the
    /// second weight starts once the first is full.
    /// </summary>
    [Fact]
    public void A_block_takes_the_shape_of_its_last_hit_after_its_wobble()
    {
        Game.With<FallingBlocksConfig>(config => config.IsEnabled = true);
        PlayEmpty();
        var block = Spawn(level: 7, type: BallType.Block);
        var shape = ((BlockView)block.View).Shape;
        Damage(block, 25);
        Damage(block, 50);
        // The second hit jumps to where the first was heading and wobbles on from there, so quick
        // hits don't leave the shape behind.
        Assert.Equal(new(50, 0), shape.Weights);
        Driver.Wait(1);
        Assert.Equal(new(100, 50), shape.Weights);

        // The blend starts while the hit's wobble is running and must replace it. Otherwise the
        // shape would end at the hit's weights instead of (60, 10).
        Damage(block, 1);
        ((BlockView)block.View).CreateBlendAnimation(new(20, 0), new(60, 10));
        Assert.Equal(new(20, 0), shape.Weights);
        Driver.Wait(1);
        Assert.Equal(new(60, 10), shape.Weights);
    }
}

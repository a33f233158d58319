/*
 * Checks that the cannon, and the balls that can destroy it, stay in view. The offer of a second
 * chance waits for the fatal ball's flash, pieces of the HUD fade over a ball, and floating words
 * stay inside the field or on their ball. Each test starts a level, brings about one situation,
 * lets the driver run for a set time and reads alphas and positions from the scene. Waits add up
 * within a test, so changing one moves the later checks too.
 */
using Tumbrix.Game.Tests.Cannon;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Fx.Floaters;
using Tumbrix.Meta.Revives.Screens;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.LevelFlow.Hud.Counters;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Fx;

/// <summary>The cannon, and whatever can destroy it, must not be hidden.</summary>
public sealed class PlainSightTests : CannonTest
{
    /// <summary>
    /// Looked up anew on each use, so it follows the fade. The popup's screen must already exist,
    /// which holds once Die has returned.
    /// </summary>
    float OfferAlpha => Ui.GetScreen<SecondChancePopupWithWheel>()!.Object.Get<CanvasGroup>()!.Alpha;

    [Fact]
    public void The_fatal_ball_flashes_before_the_offer_arrives_above_the_wreck()
    {
        // Die returns at the moment the state changes, so the waits count from there: after 0.4 s
        // the offer is still transparent, after 1.4 s it is opaque and the flash is over.
        var body = Die().View.Object.Below<Image>()!;

        Driver.Wait(0.4f);
        Assert.Equal(0, OfferAlpha);
        Assert.True(body.Flash.A > 0);

        Driver.Wait(1);
        Assert.Equal(1, OfferAlpha);
        Assert.Equal(0, body.Flash.A);
        Assert.Equal(0, Scene.All<LevelScoreInventoryViewNew>().Single().Object.Below<BallClearance>()!.Opacity);
        // The cannon is about 1.5 units tall.
        Assert.True(Ui.GetScreen<SecondChancePopupWithWheel>()!.Object.Below<Panel>()!.Object.Below<Image>()!.Bounds.Bottom > 1.6f);
    }

    [Fact]
    public void A_tap_hurries_the_offer_and_chooses_nothing()
    {
        Die();
        Driver.Wait(0.2f);

        // The button for the free revive is about to appear here.
        Driver.TapAt(new(540, 800));

        // The alpha is full after 0.2 s, where the untouched offer is still at zero after 0.4 s.
        // The unchanged state proves that the tap was not taken as an answer.
        Assert.Equal((1, GameState.SecondChance), (OfferAlpha, Game.State));
    }

    [Fact]
    public void A_piece_of_the_hud_is_gone_for_as_long_as_a_ball_is_under_it()
    {
        Play();
        // The test needs exactly one ball on the field, as another one could clear a second piece
        // of the HUD and break the comparison with the single expected piece.
        Game.Get<BallSpawnManager>().StopSpawning();
        var pause = Scene.All<PauseInventoryView>().Single().Object;
        var ball = DropBall(3);
        // Keeps the ball where the test puts it. The pieces must therefore fade in and out without
        // scaled time.
        Time.Scale = 0;

        ball.Transform.Position = Camera.Main!.ToWorld(new(90, 1840));
        Driver.Wait(0.2f);
        Assert.Equal([pause], Scene.All<BallClearance>().Where(piece => piece.Opacity == 0).Select(piece => piece.Object));

        ball.Transform.Position = new(0, 5, 0);
        Driver.Wait(0.5f);
        Assert.Equal(1, pause.Get<BallClearance>()!.Opacity);
    }

    [Fact]
    public void The_word_on_a_cannon_at_a_wall_is_whole()
    {
        Play();
        InputQueue.Press(Finger(4.5f));
        Driver.Wait(1);
        Game.Signal<AbilityChargeDone>().Dispatch(Main.Transform);
        Driver.Wait(0.2f);

        var word = Scene.All<Text>().Single(text => text.Value == "RELEASE!");
        // The lower bound keeps the word from being pushed wholly to the left of the cannon, the
        // upper one keeps its end inside the right wall.
        Assert.InRange(word.Bounds.Right, Main.Transform.Position.X, Field.HalfWidth);
    }

    [Theory]
    [InlineData(-4.5f)]
    [InlineData(4.5f)]
    public void The_word_of_a_drop_rises_steadily_at_a_wall(float wall)
    {
        Play();
        InputQueue.Press(Finger(wall));
        Driver.Wait(1);
        Game.Get<DropManager>().CreateCoinDrop(Main.Transform.Position + Vector3.UnitY / 2, 1_000_000_000);
        Driver.Until(() => Scene.All<FloaterFxComponent>().Any(), seconds: 3);

        var word = Scene.All<FloaterFxComponent>().Single().Text;
        for (int i = 0; i < 8; i++)
        {
            float before = word.Transform.Position.Y;
            Driver.Wait(0.1f);
            // A rise of 0.2 to 0.4 units in each 0.1 s means 2 to 4 units per second, with neither
            // a halt nor a jump over the eight samples.
            Assert.InRange(word.Transform.Position.Y - before, 0.2f, 0.4f);
            Assert.InRange(MathF.Abs(word.Transform.Position.X), 0, 3);
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void A_damage_number_rides_on_the_upper_part_of_its_ball(int size)
    {
        Play();
        var ball = DropBall(2, value: 100, size);
        ball.SetInitialVelocity(new(2, 10));
        ball.HitController.DamageBall(default, ball.Transform.Position, 1);

        Driver.Wait(0.25f);

        var number = Scene.All<FloaterDamageFxComponent>().Single().DamageText;
        // Dividing by the scaled radius gives the offset in radii, where 1 is the rim, so one
        // range serves both ball sizes.
        var place = (number.Transform.Position - ball.Transform.Position).XY / ball.View.GetScaledRadius();
        Assert.InRange(place.Length(), 0.5f, 1);
        Assert.True(place.Y > 0.5f);
        Assert.Equal((SortingLayers.Ball, ball.View.MinMaxSortingOrders.Max + 1), (number.SortingLayer, number.Order));
    }

    /// <summary>
    /// Drops a ball straight onto the main cannon and runs the game until the second chance is
    /// offered, for 5 seconds at most. Returns the ball that did it.
    /// </summary>
    ABallController Die()
    {
        Play();
        var ball = DropBall(Main.Transform.Position.X);
        Game.Until(GameState.SecondChance, seconds: 5);
        return ball;
    }
}

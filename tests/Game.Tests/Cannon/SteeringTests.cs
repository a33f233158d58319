/*
 * Drives the main cannon with simulated fingers and checks where it goes, when it fires and what
 * stops it. InputQueue supplies presses, moves and releases in field units through Finger, and
 * nothing is checked until Driver has run some frames. The cannon's own transform is its place in
 * the game, while View is what the player sees and may lag behind it.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Drops;

namespace Tumbrix.Game.Tests.Cannon;

public sealed class SteeringTests : CannonTest
{
    float X => Main.Transform.Position.X;

    /// <summary>
    /// The cannon's centre is held between -4 and 4: a finger at 2.5 is followed exactly, one at 7
    /// gets 4 and one at -4.5 gets -4.
    /// </summary>
    [Theory]
    [InlineData(2.5f, 2.5f)]
    [InlineData(-1, -1)]
    [InlineData(-4.5f, -4)]
    [InlineData(7, 4)]
    public void The_cannon_is_under_the_finger_within_three_frames_and_stays_on_the_field(float finger, float expected)
    {
        Play();
        InputQueue.Press(Finger(finger));
        Driver.Step(3);
        Assert.Equal(expected, X, 0.05f);
        Assert.Equal(0, Main.Transform.Position.Y);
    }

    [Fact]
    public void The_wheels_roll_the_way_it_goes()
    {
        Play();
        InputQueue.Press(Finger(0));
        // Lets the cannon arrive under the finger first, so that only the short move below turns
        // the wheel.
        Driver.Step(10);
        var wheel = Main.CannonFireController.WheelViewController.CurrentWheel!.Wheels[0].TransformToRotate;
        float before = wheel.LocalAngle;
        InputQueue.Move(Finger(0.2f));
        Driver.Step(10);
        // A move to the right turns the wheel by a negative angle. DeltaAngle gives the shortest
        // signed turn, so a longer move of more than half a turn could come out with the wrong
        // sign; that is why the finger moves only 0.2.
        Assert.InRange(Mathf.DeltaAngle(before, wheel.LocalAngle), -179, -10);
    }

    [Fact]
    public void It_collects_the_coin_that_it_rolls_over()
    {
        Play();
        int collected = 0;
        Game.Signal<CollectDropSignal>().AddListener(_ => collected++);
        Game.Get<DropManager>().CreateCoinDrop(new(3.5f, 0.5f, 0), 1);
        Driver.Wait(2);
        // The coin has had two seconds to move, so the finger goes to where it lies now and not to
        // where it was created.
        InputQueue.Press(Finger(Game.Get<DropManager>().Drops[0].Transform.Position.X));
        Driver.Step(10);
        Assert.Equal(1, collected);
    }

    [Fact]
    public void Set_back_to_the_middle_it_is_seen_to_roll_there()
    {
        Play();
        InputQueue.Press(Finger(3));
        Driver.Step(10);
        // The game position jumps to 0 at once, while the view is still near 3 and needs the half
        // second below to catch up.
        Main.SetInitialState();
        Assert.Equal(0, X);
        Assert.Equal(3, Main.View.Transform.Position.X, 0.1f);

        Driver.Wait(0.5f);
        Assert.Equal(X, Main.View.Transform.Position.X, 0.001f);
    }

    [Fact]
    public void In_the_menu_it_sways_and_ignores_the_finger()
    {
        Game.Start();
        InputQueue.Move(Finger(4));
        List<float> places = [];
        // Long enough to meet both ends of the sway. If the finger at 4 steered, the maximum would
        // go far beyond 0.5.
        for (int frame = 0; frame < 220; frame++)
        {
            Driver.Step();
            places.Add(X);
        }
        Assert.Equal(-0.5f, places.Min(), 0.02f);
        Assert.Equal(0.5f, places.Max(), 0.02f);
    }

    [Fact]
    public void A_press_on_a_button_neither_steers_nor_fires()
    {
        Play();
        var button = new SceneObject("Canvas").Add<Canvas>().Object.Child("Button");
        // The button covers the whole screen, so the press cannot miss it.
        button.Box.Size = Screen.Size;
        button.Add<Image>();
        button.Add<Clickable>();
        Driver.Step(2);
        float before = X;

        InputQueue.Press(Finger(3));
        Driver.Step(10);

        Assert.Equal(before, X);
        Assert.False(Main.CannonFireController.IsFiring);
    }

    [Fact]
    public void It_fires_while_the_finger_is_down_and_time_slows_when_it_is_lifted()
    {
        Play(slowMotion: true);
        InputQueue.Press(Finger(0));
        Driver.Wait(0.6f);
        Assert.True(Main.CannonFireController.IsFiring);
        Assert.Equal(1, Time.Scale);

        InputQueue.Release(Finger(0));
        Driver.Wait(0.6f);
        Assert.False(Main.CannonFireController.IsFiring);
        // Lifting the finger stops the fire and takes the time scale from 1 to 0.65.
        Assert.Equal(0.65f, Time.Scale, 0.001f);
    }

    [Fact]
    public void A_pause_in_the_first_moment_is_not_overruled_by_the_late_start_of_fire()
    {
        Game.With<GameCoreConfig>(core => core.PermanentShooting = true).Start().Play();
        // The pause comes straight after Play(), before the delayed start of fire. The wait below
        // lets that moment pass, and fire must begin only after the game resumes.
        Enter(GameState.Paused);
        Driver.Wait(1.5f);
        Assert.False(Main.CannonFireController.IsFiring);

        Enter(GameState.Playing);
        Driver.Wait(1);
        Assert.True(Main.CannonFireController.IsFiring);
    }

    [Fact]
    public void Every_start_begins_with_the_first_skin()
    {
        Game.Start();
        // The choice is written to the record at once, but a restart sets it back to 0.
        Cannons.SelectCannon(3);
        Assert.Equal(3, Game.Record<SkinData>().Get(SkinType.CannonSkin));
        Game.Restart();
        Assert.Equal(0, Game.Record<SkinData>().Get(SkinType.CannonSkin));
    }
}

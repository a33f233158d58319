/*
 * Checks small interface behaviours on a bare canvas, without starting a game: animation offsets,
 * pulling a sheet down, opening links, the spinner and the badge. Time moves only through Step and
 * the driver, so each test decides which frame it looks at. Several assertions follow a change
 * without a step between, which demands that the effect is immediate.
 */
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Decorations;

namespace Tumbrix.Game.Tests.Kit;

public sealed class DecorationTests : EngineTest
{
    readonly Driver driver = new();
    readonly Transform canvas;

    public DecorationTests() => canvas = new SceneObject("Canvas").Add<Canvas>().Transform;

    [Fact]
    public void Copies_of_an_animation_start_out_of_step_each_time_they_are_shown()
    {
        var rotor = new SceneObject("Rotor", isActive: false);
        var animator = rotor.Add<Animator>();
        animator.State("Spin", new AnimationClip(loop: true).Track(_ => { }, (0, 0), (1, 1)));
        rotor.Add<AnimatorOffsetRandomizer>();
        HashSet<float> starts = [];

        for (int showing = 0; showing < 3; showing++)
        {
            rotor.IsActive = true;
            // Read right after activation, before any step, so the offset must already be set. The
            // set keeps only distinct values, and three entries mean three different starts.
            starts.Add(animator.Layer(0).Progress);
            rotor.IsActive = false;
        }

        Assert.Equal(3, starts.Count);
    }

    /// <summary>
    /// The rows lie on both sides of a limit of 100: a pull of 99 springs back to 0, one of 101
    /// dismisses the sheet and leaves it at -101. The last one pulls up.
    /// </summary>
    [Theory]
    [InlineData(99, false)]
    [InlineData(101, true)]
    [InlineData(-400, false)]
    public void Only_a_long_pull_down_dismisses_a_sheet(float down, bool isDismissed)
    {
        var sheet = new SceneObject("Sheet", canvas).Box;
        sheet.Size = new(900);
        sheet.TakesInput = true;
        int swipes = 0;
        sheet.Object.Add<DragYAxis>().OnSwipeDown += () => swipes++;
        Step();

        var start = Screen.Size / 2;
        InputQueue.Press(start);
        Step();
        // Y grows upwards, so a pull down is subtracted.
        InputQueue.Move(start - new Vector2(0, down));
        Step();
        // The sheet follows the finger all the way down, to -101 here, but an upward pull of 400
        // may lift it by no more than 45.
        Assert.InRange(sheet.Position.Y, -102, 45);
        InputQueue.Release(Input.Position);
        Step();

        Assert.Equal(isDismissed ? 1 : 0, swipes);
        Assert.Equal(isDismissed ? -down : 0, sheet.Position.Y, 0.1f);
    }

    [Theory]
    [InlineData("https://example.org/terms", 1)]
    [InlineData("file:///etc/passwd", 0)]
    public void Only_a_link_to_the_web_is_opened(string address, int opened)
    {
        // Stands in for the real machine and records the opened addresses, so the test can count
        // them.
        var machine = new HeadlessMachine();
        App.Machine = machine;
        var line = new SceneObject("Line", canvas);
        line.Box.Size = new(900, 100);
        line.Add<Text>().Value = $"<link={address}>Terms of use</link>";
        line.Add<LinkOpener>();
        Step();

        // Of the two taps only one may open the web address, so tapping anywhere in the line is
        // not enough.
        driver.TapAt(new(120, 960));
        driver.TapAt(new(530, 960));

        Assert.Equal(opened, machine.Opened.Count);
    }

    [Fact]
    public void A_spinner_swells_after_a_turn_and_is_left_as_it_was_found()
    {
        var spinner = new SceneObject("Spinner", canvas).Add<SpinnerAnimation>();
        // At 0.9 seconds the size is still untouched, and at 1.4 seconds it has swollen to about
        // 1.3.
        driver.Wait(0.9f);
        Assert.Equal(1, spinner.Transform.LocalScale.X, 0.001f);
        driver.Wait(0.5f);
        Assert.Equal(1.3f, spinner.Transform.LocalScale.X, 0.02f);

        spinner.IsEnabled = false;

        Assert.Equal((0, Vector3.One), (spinner.Transform.LocalAngle, spinner.Transform.LocalScale));
    }

    [Fact]
    public void A_badge_that_is_switched_off_in_mid_wobble_stands_straight_and_stays_so()
    {
        var badge = new SceneObject("Badge", canvas).Add<BadgeComponent>();
        // Waits for the first tilted frame, so that the badge is switched off while it is really
        // wobbling.
        driver.Until(() => badge.Transform.LocalAngle != 0, seconds: 2.2f);

        badge.IsEnabled = false;

        // The step comes after each check, so the first check demands an upright badge at once,
        // and the other frames would reveal a wobble that was still scheduled.
        for (int frame = 0; frame < 400; frame++, Step())
            Assert.Equal((0, Vector3.One), (badge.Transform.LocalAngle, badge.Transform.LocalScale));
    }
}

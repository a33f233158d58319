/*
 * Feeds presses, moves, releases, wheel notches and characters into InputQueue and checks who
 * reacts. A test places boxes around Middle, or pick areas in the world, steps the engine through
 * the input and often compares the shared list heard, whose order is part of the result. A press
 * goes to the frontmost box that takes input, from there up to a parent that listens, and to the
 * world only where the interface leaves it. Lists, double clicks, toggles, sliders and text fields
 * build on the same path.
 */
namespace Tumbrix.Engine.Tests.Interface;

public sealed class PointerTests : CanvasTest
{
    readonly List<string> heard = [];

    [Fact]
    public void A_press_goes_to_the_front_and_up_to_whoever_listens()
    {
        Listen(Add(Root, name: "back"));
        // The tap lies 40 pixels off the middle, outside the listener of 10 by 10 but on its child
        // of 100 by 100, which takes the press and hands it up. The decoration in front takes no
        // input and stops nothing.
        Add(Listen(Add(Root, 10, 10, "front"))).TakesInput = true;
        Add(Root, name: "decoration");

        Tap(Middle + new Vector2(40));

        Assert.Equal(["front press", "front release", "front click"], heard);
    }

    [Theory]
    [InlineData("nothing", "front click")]
    [InlineData("hidden", "back click")]
    [InlineData("passes through", "back click")]
    [InlineData("masked", "back click")]
    [InlineData("scaled to nothing", "back click")]
    [InlineData("back rises", "back click")]
    [InlineData("not interactable", null)]
    public void What_is_above_a_button_decides_whether_it_is_reached(string change, string? last)
    {
        var back = Listen(Add(Root, name: "back"));
        var holder = Add(Root, 10, 10);
        Listen(Add(holder, name: "front"));
        var group = holder.Object.Add<CanvasGroup>();
        // A group that takes no input lets the tap fall through to the back, while one that is not
        // interactable still stops it, so neither button hears a thing.
        group.TakesInput = change != "passes through";
        group.IsInteractable = change != "not interactable";
        holder.Object.IsActive = change != "hidden";
        // The mask cuts the front button down to the holder's 10 by 10, which the tap misses.
        holder.Object.Add<Mask>().IsEnabled = change == "masked";
        holder.Transform.LocalScale = new(change == "scaled to nothing" ? 0 : 1);
        back.Object.Add<Canvas>().Order = change == "back rises" ? 1 : null;

        Tap(Middle + new Vector2(40));

        Assert.Equal(last, heard.LastOrDefault());
    }

    [Fact]
    public void Leaving_the_button_or_losing_focus_is_no_click()
    {
        Listen(Add(Root, name: "button"));
        Press(Middle);
        MoveTo(Middle + new Vector2(200, 0));
        Release();
        Press(Middle);
        // Cancelling ends the press with a release but no click, just like letting go outside.
        InputQueue.Cancel();
        Step();
        Assert.Equal(["button press", "button release", "button press", "button release"], heard);
    }

    [Theory]
    [InlineData(true, 0, true)]
    [InlineData(false, 0, false)]
    [InlineData(true, 400, false)]
    public void The_pointer_knows_when_it_is_over_a_button_that_works(bool works, float beside, bool expected)
    {
        Add(Root).Object.Add<Clickable>().IsInteractable = works;

        MoveTo(Middle + new Vector2(beside, 0));

        Assert.Equal(expected, Input.IsOverClickable);
    }

    [Fact]
    public void The_second_click_of_a_double_click_spares_what_the_first_one_uncovers()
    {
        Listen(Add(Root, name: "behind"));
        var popup = Listen(Add(Root, name: "popup"));
        Tap(Middle);
        Tap(Middle);
        // Two clicks on the same button both count. The next tap lands on what has just been
        // uncovered, and that one is swallowed.
        popup.Object.IsActive = false;
        Tap(Middle);
        Assert.Equal(["popup click", "popup click"], Clicks());
        // A player who goes on clicking means the new button.
        Tap(Middle);
        Assert.Equal("behind click", heard[^1]);
        // A driver names its target, so it means what has just come.
        popup.Object.IsActive = true;
        Assert.True(new Driver().TryTap("popup"));
        Assert.Equal("popup click", heard[^1]);
    }

    [Fact]
    public void A_button_that_now_offers_something_else_ignores_one_click()
    {
        Listen(Add(Root, name: "price"));
        Tap(Middle);
        DoubleClick.IgnoreSecond();
        Tap(Middle);
        Assert.Single(Clicks());
        Tap(Middle);
        Assert.Equal(2, Clicks().Count());
        DoubleClick.IgnoreSecond();
        // The wait lets the request lapse, so the tap after it counts as the third click.
        Step(30);
        Tap(Middle);
        Assert.Equal(3, Clicks().Count());
    }

    [Fact]
    public void A_tap_within_one_frame_is_still_seen_as_held()
    {
        InputQueue.Press(Middle);
        InputQueue.Release(Middle);
        // Both events are queued, yet this frame handles only the press; the release is kept for
        // the next one.
        Step();
        Assert.True(Input.WentDown);
        Assert.True(Input.IsHeld);
        Step();
        Assert.True(Input.WentUp);
        Assert.False(Input.IsHeld);
    }

    [Fact]
    public void A_finger_whose_panel_has_gone_belongs_to_the_game_from_the_next_frame()
    {
        var panel = Add(Root).Object;
        // The handler hides the panel during the press itself, while the finger stays down.
        panel.Add<Clickable>().HeldChanged += _ => panel.IsActive = false;
        Press(Middle);
        Assert.True(Input.IsOverInterface);
        Step();
        Assert.True(Input.IsHeld);
        Assert.False(Input.IsOverInterface);
    }

    [Fact]
    public void The_world_hears_what_the_interface_leaves_even_under_a_tilted_camera()
    {
        Camera.Transform.Angles = new(45, 0, 0);
        foreach (var (name, z) in new[] { ("near", -0.5f), ("far", 0f) })
        {
            var tile = new SceneObject(name);
            tile.Transform.Position = new(2, 3, z);
            tile.Add<PickArea>().Size = new(2);
            tile.Add<Listener>().Heard = heard;
        }
        var spot = Camera.ToScreen(new(2, 3, 0));

        Tap(spot);
        // The tile is two units wide, 120 pixels to each side of its centre, so 130 misses it.
        Tap(spot + new Vector2(130, 0));
        Add(Root).Stretch().TakesInput = true;
        Tap(spot);

        Assert.Equal(["near press", "near release", "near click"], heard);
    }

    [Fact]
    public void A_button_that_lets_the_world_through_hears_only_the_taps_beside_what_is_seen_there()
    {
        var stone = new SceneObject("stone");
        // The area reaches 2 units, or 240 pixels, each way and holds all four taps. To the right
        // and above, the margin leaves only 0.1 unit, or 12 pixels, so a tap at 130 goes to the
        // sign; below, 130 still counts as the stone.
        stone.Add<PickArea>(area => (area.Size, area.Margin) = (new(4), new(1.9f, 1.9f)));
        stone.Add<Listener>().Heard = heard;
        var spot = Camera.ToScreen(default);
        var sign = Listen(Add(Root, name: "sign").Stretch());
        sign.LetsWorldThrough = true;

        Tap(spot);
        Tap(spot - new Vector2(0, 130));
        Tap(spot + new Vector2(130, 0));
        Tap(spot + new Vector2(0, 130));

        Assert.Equal(
            ["stone click", "stone click", "sign click", "sign click"],
            heard.Where(word => word.EndsWith("click", StringComparison.Ordinal))
        );
    }

    /// <summary>
    /// Once the drag has begun, the list moves by the whole travel, so 11 pixels give an offset of
    /// 11 and not 1. The row then hears its release without a click.
    /// </summary>
    [Theory]
    [InlineData(9, "row click", 0)]
    [InlineData(11, "row release", 11)]
    public void In_a_list_more_than_ten_pixels_are_a_drag_and_no_click(float travel, string last, float offset)
    {
        var list = List(Root, Axis.Y);
        Listen(Add(list.Content, name: "row").Stretch());
        Press(Middle);
        MoveTo(Middle + new Vector2(0, travel));
        Assert.Equal(offset, list.Offset, 0.1f);
        Release();
        Assert.Equal(last, heard[^1]);
    }

    [Fact]
    public void A_flung_list_glides_on_and_comes_to_rest_at_its_end()
    {
        var list = List(Root, Axis.Y);
        Press(Middle);
        for (int i = 1; i <= 5; i++)
            MoveTo(Middle + new Vector2(0, 60 * i));
        Release();
        Step(5);
        Assert.InRange(list.Offset, 400, 700);
        Step(120);
        // The end is the content's 1000 less the window's 400.
        Assert.Equal((600, false), (list.Offset, list.IsMoving));
    }

    [Fact]
    public void A_drag_across_an_inner_list_moves_the_outer_one()
    {
        var outer = List(Root, Axis.Y);
        var inner = List(outer.Content, Axis.X);
        inner.Object.Box.Stretch();
        Press(Middle);
        // The move is mostly upward, across the inner list's axis, so the outer list takes the
        // drag although the press landed on the inner one.
        MoveTo(Middle + new Vector2(-5, 50));
        Assert.Equal((50, 0), (MathF.Round(outer.Offset), inner.Offset));
    }

    [Fact]
    public void The_wheel_scrolls_the_list_under_it_and_pinches_elsewhere()
    {
        var list = List(Root, Axis.Y);
        // The pointer has not been moved onto the list yet, so the notch becomes a pinch. One
        // notch is 105, hence 210 for the two below.
        InputQueue.Wheel(1);
        Step();
        Assert.Equal((1, 105), (Input.Notches, Input.Pinch));

        InputQueue.Move(Middle);
        InputQueue.Wheel(-2);
        Step(60);
        Assert.Equal(210, list.Offset, 0.1f);
    }

    [Fact]
    public void Listeners_run_in_order_and_one_that_throws_ends_only_itself()
    {
        var button = Add(Root).Object.Add<Clickable>();
        button.Clicked += () => heard.Add("first");
        button.Clicked += () => throw new InvalidOperationException();
        button.Clicked += () => heard.Add("third");
        Tap(Middle);
        button.IsInteractable = false;
        Tap(Middle);
        Assert.Equal(["first", "third"], heard);
        // Taking the error proves that the listener's exception was logged, and keeps Dispose from
        // failing the test.
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void In_a_group_the_others_go_off_first_and_the_active_one_fires_again()
    {
        var group = new CheckGroup();
        foreach (string name in new[] { "back", "front" })
        {
            var toggle = Add(Root).Object.Add<Checkable>();
            group.Add(toggle);
            toggle.Changed += isChecked => heard.Add($"{name} {isChecked}");
            // Sets the starting state without raising Changed, which is why heard opens with the
            // first tap.
            toggle.SetQuietly(name == "back");
        }
        Tap(Middle);
        Tap(Middle);
        Assert.Equal(["back False", "front True", "front True"], heard);
    }

    [Fact]
    public void A_slider_follows_the_finger_and_stops_at_its_ends()
    {
        var slider = Add(Root, 400).Object.Add<Slidable>();
        Press(Middle + new Vector2(100, 0));
        // The slider runs from 340 to 740, so a press at 640 gives 300 / 400.
        Assert.Equal(0.75f, slider.Value, 0.001f);
        MoveTo(new(0, 0));
        Assert.Equal(0, slider.Value);
    }

    [Fact]
    public void A_field_takes_typing_from_its_tap_to_a_press_elsewhere()
    {
        var field = Add(Root).Object.Add<TextInput>(input => input.MaxLength = 3);
        field.Ended += heard.Add;
        InputQueue.Type('x');
        Tap(Middle);
        // The tab is dropped, the backspace removes q, and d exceeds the length of 3. The x typed
        // before the tap went nowhere.
        foreach (char character in "a\tbq\bcd")
            InputQueue.Type(character);
        Tap(new(0, 0));
        Assert.Equal(["abc"], heard);
    }

    IEnumerable<string> Clicks() => heard.Where(it => it.EndsWith("click", StringComparison.Ordinal));

    static ScrollView List(Box parent, Axis axis)
    {
        var window = Add(parent, 400, 400);
        var content = Add(window);
        content.Object.Add<LayoutElement>().MinSize = axis == Axis.X ? new(1000, 0) : new(0, 1000);
        var list = window.Object.Add<ScrollView>(view =>
        {
            view.Content = content;
            view.Axis = axis;
        });
        Step();
        return list;
    }

    Box Listen(Box box)
    {
        box.TakesInput = true;
        box.Object.Add<Listener>().Heard = heard;
        return box;
    }

    sealed class Listener : Component
    {
        public List<string> Heard = [];

        protected override void OnPress() => Heard.Add($"{Object.Name} press");

        protected override void OnRelease() => Heard.Add($"{Object.Name} release");

        protected override void OnClick() => Heard.Add($"{Object.Name} click");
    }
}

/*
 * Checks the arithmetic between a window and the upright picture in it, the pace of frames, and
 * what window events do to input and pausing. Events are delivered by hand, so no real window is
 * needed.
 */
namespace Tumbrix.Engine.Tests.Windowing;

public sealed class WindowTests : EngineTest
{
    static readonly Letterbox wide = new(new(1000, 960));

    /// <summary>
    /// At 5 drawings a second each would need 12 frames but gets at most 9, one drawn and 8
    /// skipped: 50 * 9 = 450. At 7 it needs about 8.6, which still fits.
    /// </summary>
    [Theory]
    [InlineData(144, 600)]
    [InlineData(60, 600)]
    [InlineData(7, 600)]
    [InlineData(5, 450)]
    public void Ten_seconds_are_six_hundred_frames_until_more_than_eight_drawings_would_be_skipped(int drawingsPerSecond, int frames)
    {
        var pacer = new FramePacer();

        Assert.InRange(Enumerable.Range(0, 10 * drawingsPerSecond).Sum(_ => pacer.Advance(1.0 / drawingsPerSecond)), frames - 6, frames);
    }

    /// <summary>
    /// The shape is 9 to 16. A window of 540 by 2000 leaves (2000 - 960) / 2 = 520 above the
    /// picture, and neither side falls below 1.
    /// </summary>
    [Theory]
    [InlineData(1000, 960, 230, 0, 540, 960)]
    [InlineData(540, 2000, 0, 520, 540, 960)]
    [InlineData(900, 1, 449, 0, 1, 1)]
    [InlineData(0, 0, 0, 0, 1, 1)]
    public void The_picture_keeps_its_shape_in_any_window(int windowWidth, int windowHeight, int x, int y, int width, int height) =>
        Assert.Equal(new Rect(x, y, width, height), new Letterbox(new(windowWidth, windowHeight)).Picture);

    [Theory]
    [InlineData(700, 500, 700, 500)]
    [InlineData(1080, 1920, 310, 552)]
    [InlineData(700, 3, 310, 552)]
    public void A_remembered_size_is_kept_only_where_it_is_of_use(int width, int height, int opensWide, int opensHigh) =>
        Assert.Equal(new Vector2(opensWide, opensHigh), Letterbox.OpeningSize(new(width, height), display: new(800, 600)));

    /// <summary>
    /// The borders count too: 348 + 2 = 350 leaves 930 of 1280, so x is 100 + 465 + 1 = 566. A
    /// window that is too large starts at the corner, inside its borders.
    /// </summary>
    [Theory]
    [InlineData(348, 618, 566, 62)]
    [InlineData(1278, 647, 101, 48)]
    [InlineData(1280, 672, 101, 48)]
    public void It_opens_in_the_middle_of_the_usable_area_and_keeps_its_title_bar(int width, int height, int x, int y) =>
        Assert.Equal(new(x, y), new Letterbox(new(width, height)).OpeningPlace(new(100, 28, 1280, 672), (new(1, 20), new(1, 5))));

    [Fact]
    public void Losing_focus_lets_the_finger_go_and_minimising_pauses()
    {
        WindowEvents.Deliver(
            new SdlEvent
            {
                Type = SdlEvent.Kind.MouseDown,
                Button = SdlEvent.LeftButton,
                X = 5,
                Y = 719,
            },
            wide
        );
        Step();
        Assert.True(Input.IsHeld);
        // The touch lies left of the picture, which starts at 230, so x is held at 0. Height
        // counts from below, at two units a pixel: (960 - 719.5) * 2 = 481.
        Assert.Equal(0, Vector2.Distance(new(0, 481), Input.Position), 0.01f);

        Happen(SdlEvent.WindowChange.FocusLost);
        Step();
        Assert.Equal((false, false, false), (Input.IsHeld, App.IsFocused, App.IsPaused));

        Happen(SdlEvent.WindowChange.Minimised);
        // Pausing takes effect with the event itself, without a step.
        Assert.True(App.IsPaused);
        Happen(SdlEvent.WindowChange.Restored);
        Assert.False(App.IsPaused);
    }

    static void Happen(SdlEvent.WindowChange change) =>
        WindowEvents.Deliver(new SdlEvent { Type = SdlEvent.Kind.Window, Change = change }, wide);
}

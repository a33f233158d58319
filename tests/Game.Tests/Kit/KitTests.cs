/*
 * Builds a small popup from the UI kit under a canvas and checks how the kit creates, lays out,
 * fills and taps it. The constructor provides the camera and the canvas, and each test makes its
 * own Popup there, because xUnit creates a new fixture for every test. Input goes through the
 * driver, and the handlers wired in Popup.Sketch write to Heard, so the order of the entries is
 * the order in which taps arrived. Layout tests change a text or the rows and call Step before
 * they read sizes.
 */
namespace Tumbrix.Game.Tests.Kit;

public sealed class KitTests : EngineTest
{
    const string LongWords = "Stelle deinen gesamten Fortschritt aus der Wolke wieder her, bevor du weiterspielst";

    readonly Driver driver = new();
    readonly Transform wall;

    public KitTests()
    {
        new SceneObject("Camera").Add<Camera>();
        wall = new SceneObject("Canvas").Add<Canvas>().Transform;
    }

    [Fact]
    public void Nothing_of_a_sketch_wakes_before_the_whole_is_built()
    {
        // The header looks for its ancestors in OnCreate, so it finds "Canvas/Popup" only if the
        // popup, the panel and the canvas are joined before that call. Sketch never assigns
        // Forgotten, which makes it the one field to be reported as empty.
        var popup = Views.Make<Popup>(wall);
        Assert.Equal("Canvas/Popup", popup.Header.AboveAtCreation);
        Assert.Equal(["Popup.Forgotten"], BoundFields.LeftEmpty(popup));
    }

    [Fact]
    public void A_panel_keeps_taps_from_its_shade_and_a_disabled_button_hears_none()
    {
        var popup = Views.Make<Popup>(wall);
        driver.Tap("Popup/Buy");
        popup.Buy.IsInteractable = false;
        // Neither of these two taps may leave an entry. The story lies on the panel, so a tap that
        // fell through it would add a second "shade".
        driver.TapAt(OnPicture(popup.Buy));
        driver.TapAt(OnPicture(popup.Story));
        driver.Tap("Shade");
        driver.Tap("Close");
        Assert.Equal(["buy", "shade", "close"], popup.Heard);
    }

    [Fact]
    public void A_tap_on_the_very_edge_counts_though_the_button_squashes()
    {
        var popup = Views.Make<Popup>(wall);
        Step();
        // The point lies two units inside the right edge. The press is held there for half a
        // second, long enough for the button to squash away from under it.
        var edge = OnPicture(popup.Buy) + new Vector2(popup.Buy.Box.Rect.Width / 2 - 2, 0);
        driver.Drag(edge, edge, 0.5f);
        Assert.Equal(["buy"], popup.Heard);
    }

    [Fact]
    public void A_list_too_long_for_the_screen_scrolls_and_leaves_the_texts_their_size()
    {
        var popup = Views.Make<Popup>(wall);
        popup.Story.Text = LongWords;
        // Sixty rows don't fit, so the surplus has to go into the scroll offset. The panel's
        // height and the story's size of 40 must not pay for it.
        popup.Rows.Fill(Enumerable.Range(0, 60), (row, number) => row.Name.Show(number));
        Step();

        Assert.InRange(popup.Object.Below<Panel>()!.Box.Rect.Height, 1800, 1920);
        Assert.Equal(40, popup.Story.Renderer.Size);
        Assert.True(popup.Object.Below<ScrollView>()!.MaxOffset > 3000);
    }

    [Fact]
    public void A_fill_uses_the_rows_of_the_last_one_in_order()
    {
        var rows = Views.Make<Popup>(wall).Rows;
        // The fills need four, one and three rows. The last one reuses the first three, and the
        // fourth stays as a hidden child, so the labels found are f, g and h while the child count
        // remains 4.
        foreach (string letters in new[] { "abcd", "e", "fgh" })
            rows.Fill(letters, (row, letter) => row.Name.Text = $"{letter}");

        Assert.Equal(["f", "g", "h"], rows.Object.All<Label>().Select(label => label.Text));
        Assert.Equal(4, rows.Transform.Children.Count);
    }

    /// <summary>
    /// The short caption keeps its full size of 48, the long single word can only shrink, and the
    /// sentence shrinks to about 28 and then breaks into lines.
    /// </summary>
    [Theory]
    [InlineData("OK", 48, 48)]
    [InlineData("Wiederherstellen", 28, 47)]
    [InlineData(LongWords, 27.5f, 29)]
    public void A_caption_shrinks_then_wraps_but_stays_in_its_button(string caption, float least, float most)
    {
        var buy = Views.Make<Popup>(wall).Buy;
        buy.Caption.Text = caption;
        Step();

        Assert.InRange(buy.Caption.Renderer.Size, least, most);
        Assert.False(buy.Caption.Renderer.Overflows);
        Assert.True(buy.Caption.Box.Rect.Width < 320);
        Assert.True(buy.Caption.Box.Rect.Height < buy.Box.Rect.Height);
    }

    [Fact]
    public void A_count_ends_on_its_number_while_time_stands_still_and_gives_way_to_a_new_text()
    {
        var story = Views.Make<Popup>(wall).Story;
        // With a scale of zero, the count can reach 1,234 only on unscaled time.
        Time.Scale = 0;
        story.Count(0, 1234, amount => Localization.Grouped((double)amount));
        driver.Wait(1);
        Assert.Equal("1,234", story.Text);

        story.Count(0, 99, amount => amount.ToLine());
        // The second count is still running here. If the new text didn't stop it, it would write
        // 99 over "none" during the wait.
        story.Text = "none";
        driver.Wait(1);
        Assert.Equal("none", story.Text);
    }

    /// <summary>
    /// ToScreen and the driver measure Y from opposite edges, so Y is mirrored: on a screen 1,000
    /// high, 300 becomes 700.
    /// </summary>
    static Vector2 OnPicture(Element element)
    {
        var point = element.Box.ToScreen(element.Box.Rect.Center);
        return new(point.X, Screen.Height - point.Y);
    }

    sealed class Popup : View
    {
        public readonly List<string> Heard = [];
        public Line Header = null!;
        public Label Story = null!;
        public Repeat<Line> Rows = null!;
        public Button Buy = null!;
        public Label Forgotten = null!;

        public override bool IsFullScreen => true;

        /// <summary>
        /// C# evaluates the arguments first, so the header and the rows are made before the panel
        /// and the stack that will hold them. The fields are filled along the way and are usable
        /// once Sketch has returned.
        /// </summary>
        protected override Element Sketch() =>
            Stack(
                Shade(() => Heard.Add("shade")),
                Panel(
                        "Shop",
                        Header = Insert<Line>(),
                        Story = Text("Once"),
                        Scroll(Rows = Repeat<Line>()),
                        Buy = Push(Onward, "0").Wide(320).OnTap(() => Heard.Add("buy"))
                    )
                    .OnClose(() => Heard.Add("close"))
            );
    }

    sealed class Line : View
    {
        public Label Name = null!;
        public string? AboveAtCreation;

        protected override Element Sketch() => Card(Name = Strong());

        /// <summary>
        /// Stays null if the line has no panel above it yet, or the panel no popup.
        /// </summary>
        protected override void OnCreate() => AboveAtCreation = Object.Above<Panel>()?.Object.Above<Popup>()?.Object.ToString();
    }
}

/*
 * Runs Driver, directly or through a line of a Script, against buttons that note their names in
 * clicked when they go off. The driver steps the engine by itself, so the tests queue no input and
 * call no Step. What it cannot do ends in a DriverException.
 */
namespace Tumbrix.Engine.Tests.Interface;

public sealed class DriverTests : CanvasTest
{
    readonly Driver driver = new();
    readonly List<string> clicked = [];

    [Theory]
    [InlineData("tap Buy")]
    [InlineData("tap Shop/Buy # a path may skip levels")]
    [InlineData("tap \"BUY NOW\"")]
    [InlineData("tapat 540,860")]
    public void A_button_is_found_by_name_path_text_or_point(string line)
    {
        var button = Button(Add(Add(Root, name: "Shop")), "Buy");
        // Puts the centre 1060 pixels from the bottom. The tapat line counts from the top, so it
        // names 1920 - 1060 = 860.
        button.Position = new(0, 100);
        Add(button).Object.Add<Text>().Value = "BUY <color=red>NOW</color>";

        new Script(driver).Run(line);

        Assert.Equal(["Buy"], clicked);
    }

    [Fact]
    public void A_tap_waits_until_nothing_covers_its_target()
    {
        Button(Root, "Play");
        var cover = Button(Root, "Cover").Stretch();
        Assert.Throws<DriverException>(() => driver.Tap("Play"));

        // Only the frames that Tap runs while waiting bring this about; without it, the call above
        // gave up.
        Tween.After(2, cover.Object.Destroy);
        driver.Tap("Play");

        Assert.Equal(["Play"], clicked);
    }

    [Fact]
    public void Two_matches_are_an_error_that_names_both()
    {
        Button(Add(Root, name: "Left"), "Buy").Position = new(-200, 0);
        Button(Add(Root, name: "Right"), "Buy");
        string message = Assert.Throws<DriverException>(() => driver.Tap("Buy")).Message;
        Assert.Contains("Canvas/Left/Buy and Canvas/Right/Buy", message);
    }

    [Fact]
    public void A_tap_scrolls_to_its_target()
    {
        var window = Add(Root, 400, 400);
        var content = Add(window);
        content.Object.Add<LineGroup>().Axis = Axis.Y;
        window.Object.Add<ScrollView>(list => list.Content = content);
        for (int i = 0; i < 40; i++)
            Button(content, $"Row{i}");

        // The 35 rows before it take 3,500 pixels, and the window shows 400.
        driver.Tap("Row35");

        Assert.Equal(["Row35"], clicked);
    }

    [Theory]
    [InlineData("fly away")]
    [InlineData("wait soon")]
    [InlineData("drag 1,2")]
    [InlineData("expect Nothing")]
    [InlineData("autoplay 1 Nothing")]
    public void A_line_that_cannot_be_done_fails(string line) => Assert.Throws<DriverException>(() => new Script(driver).Run(line));

    Box Button(Box parent, string name)
    {
        var box = Add(parent, name: name);
        box.Object.Add<Clickable>().Clicked += () => clicked.Add(name);
        return box;
    }
}

namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>The body of a popup. Taps on the panel don't reach the shade behind it.</summary>
public sealed class Panel : Widget
{
    Picture body = null!;
    Picture ribbon = null!;

    public Label Title { get; private set; } = null!;

    /// <summary>The close button, which is hidden at first.</summary>
    public Button Close { get; private set; } = null!;

    internal override Element Holder => body;

    protected override Element Sketch() =>
        Stack(
                body = Surface("ui/panel", isLight: true).Lined(Axis.Y).Gaps(32).Pad(52, 104, 52, 60).Solid(),
                ribbon = Ribbon("yellow", Title = Heading()).Wide(700).Pin(Anchor.Top, y: 12).Solid(),
                Close = IconPush(Quit, "ui/close").OnEscape().Pin(Anchor.TopRight, -16, 36).Hidden()
            )
            .Pad(0, 64, 0, 24)
            .Even();

    public Panel OnClose(Action close) => this.Also(it => it.Close.Hidden(false).OnTap(close));

    /// <summary>Makes the panel navy with white text, for example for prizes and offers.</summary>
    public Panel Dark()
    {
        body.Sprite = "ui/panel-dark";
        body.IsLight = false;
        return this;
    }

    public Panel Ribboned(string colour) => this.Also(it => it.ribbon.Sprite = $"ui/ribbon-{colour}");

    internal Panel Titled(string key) => this.Also(it => it.Title.Say(key));
}

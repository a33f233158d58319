namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>Shows how much the player has of something: an icon at the end of a pill with the amount.</summary>
public sealed class Counter : Widget
{
    Picture pill = null!;
    Button plus = null!;

    public Picture Icon { get; private set; } = null!;
    public Label Amount { get; private set; } = null!;

    public bool IsPlusShown
    {
        get => plus.IsShown;
        set
        {
            plus.IsShown = value;
            pill.Pad(62, 0, value ? 70 : 24, 0);
        }
    }

    protected override Element Sketch() =>
        Stack(
                pill = Pill(Amount = Strong("0").InPoints(42)).Pad(62, 0, 24, 0).AtLeast(220).High(68),
                Icon = Icon("currency/coin", 88).Straddle(Anchor.Left, 44),
                plus = IconPush(Onward, "ui/plus", 68).Pin(Anchor.Right, -4).Hidden()
            )
            .Pad(30, 10, 0, 10)
            .Even();

    /// <summary>Lets the counter be narrower while its amount is short.</summary>
    public Counter Narrow(bool isNarrow = true) => this.Also(_ => pill.AtLeast(isNarrow ? 150 : 240));

    /// <summary>Shows the plus button. A tap anywhere on the counter calls <paramref name="more"/>.</summary>
    public Counter OnPlus(Action more)
    {
        IsPlusShown = true;
        plus.OnTap(more);
        return this.OnTap(more);
    }

    /// <summary>Lets the shown amount count up or down, and bumps the icon.</summary>
    public void Count(SuperNumber from, SuperNumber to, Func<SuperNumber, string> write)
    {
        Amount.Count(from, to, write);
        Icon.Bump();
    }
}

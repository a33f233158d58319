/*
 * Puts a currency icon and an amount side by side; Show fills both, and a null icon hides the
 * picture so that the amount stands alone.
 */
namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>Shows an amount and, if given, the icon of its currency.</summary>
public sealed class Price : Widget
{
    internal Picture Currency { get; private set; } = null!;
    public Label Amount { get; private set; } = null!;

    protected override Element Sketch() => Row(Currency = Icon("currency/coin", 52), Amount = Strong("0")).Gaps(8);

    public Price Show(string? icon, string amount, bool isAffordable = true)
    {
        Currency.Hidden(icon is null).Sprite = icon ?? "";
        Amount.Affordable(isAffordable).Text = amount;
        return this;
    }
}

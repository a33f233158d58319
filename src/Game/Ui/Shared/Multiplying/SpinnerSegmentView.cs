/*
 * Draws a field in a colour that depends on its distance from the middle, and formats multipliers
 * for both the dial and the loot views, with a decimal point in every culture.
 */
namespace Tumbrix.Ui.Shared.Multiplying;

/// <summary>One coloured field of the <see cref="SpinnerDial"/>.</summary>
sealed class SpinnerSegmentView : View
{
    static readonly string[] colours = ["green", "yellow", "orange", "red"];

    Picture face = null!;

    public Label Caption { get; private set; } = null!;

    protected override Element Sketch() => face = Surface("ui/bar-green").High(120).Pad(6, 0).With(Caption = Strong());

    public static string Times(float multiplier) => FormattableString.Invariant($"x{multiplier}");

    public void Show(float multiplier, int stepsFromMiddle, float width)
    {
        // The middle is green; three or more steps away is red.
        face.Wide(width).Sprite = $"ui/bar-{colours[Math.Min(stepsFromMiddle, colours.Length - 1)]}";
        Caption.Text = Times(multiplier);
    }

    public override void Sample() => Show(2.5f, 1, 170);
}

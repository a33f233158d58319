namespace Tumbrix.Ui.Settings;

/// <summary>One language of the list, under its own name for itself.</summary>
sealed class LanguageView : View
{
    Button choice = null!;
    Picture check = null!;

    Action? onChosen;

    protected override Element Sketch() =>
        choice = Push("blue", "")
            .Sized(270, Sizes.Target)
            .Pad(18, 6, 18, 18)
            .With(check = Icon("ui/check-green", 60).Straddle(Anchor.TopRight, 14, 12))
            .OnTap(() => onChosen?.Invoke());

    public void Show(string name, bool isCurrent, Action? chosen)
    {
        choice.Caption.Text = name;
        choice.Colour = isCurrent ? "yellow" : "blue";
        check.IsShown = isCurrent;
        onChosen = chosen;
    }

    public override void Sample() => Show("Nederlands", isCurrent: true, chosen: null);
}

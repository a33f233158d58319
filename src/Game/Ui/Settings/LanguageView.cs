/*
 * Shows one language as a button whose rim marks the current choice, and passes a tap on to the
 * action last given to Show.
 */
namespace Tumbrix.Ui.Settings;

/// <summary>One language of the list, with its name in that language.</summary>
sealed class LanguageView : View
{
    Button choice = null!;
    Element rim = null!;

    /// <summary>
    /// Looked up at the tap, so Show can replace it without wiring the button again.
    /// </summary>
    Action? onChosen;

    protected override Element Sketch() =>
        choice = Push(Neutral, "").Sized(270, Sizes.Target).Pad(18, 6, 18, 18).With(rim = Rim()).OnTap(() => onChosen?.Invoke());

    public void Show(string name, bool isCurrent, Action? chosen)
    {
        choice.Caption.Text = name;
        rim.IsShown = isCurrent;
        onChosen = chosen;
    }

    public override void Sample() => Show("Nederlands", isCurrent: true, chosen: null);
}

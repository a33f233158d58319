namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>A red dot that says something is waiting, and wobbles now and then.</summary>
public sealed class Badge : Widget
{
    const int MostShown = 99;

    internal Label Caption { get; private set; } = null!;

    protected override Element Sketch() => Sticker("red", Caption = Small("!")).Also(_ => Object.Add<BadgeComponent>());

    /// <summary>Shows the number, and hides the badge for none.</summary>
    public void Show(int count)
    {
        IsShown = count > 0;
        Caption.Text = count > MostShown ? "99+" : FormattableString.Invariant($"{count}");
    }
}

namespace Tumbrix.Core.Offline;

/// <summary>
/// Says that the connection is missing. A popup that stops a level can't be closed by the player, and closes when the connection is back.
/// </summary>
sealed class NoInternetPopupView : Overlay
{
    Panel panel = null!;
    Label message = null!;
    Button ok = null!;

    /// <param name="text">The message to show, or an empty string for the translated message.</param>
    public void Show(string text, bool canClose)
    {
        if (text.Length > 0)
            message.Text = text;
        panel.Close.IsShown = ok.IsShown = canClose;
    }

    public override void Sample() => Show("", canClose: true);

    protected override Element Sketch() =>
        Stack(
            Shade(),
            panel = Panel(
                    "NO_INTERNET_TITLE",
                    Icon("ui/offline", 240),
                    message = Text("NO_INTERNET_TEXT"),
                    ok = BigPush(Onward, "OK").OnTap(() => Close(true))
                )
                .OnClose(() => Close(true))
        );
}

namespace Tumbrix.Ui.Shared.Toasts;

/// <summary>Holds the toasts. It stays open from the first one on, and takes no taps.</summary>
[OnLayer(ScreenLayer.Overlay, order: 100, LoadOnDemand = true)]
public sealed class TinyMessagePopup : GameScreen, IWarmedAtStart
{
    const float DelayBetweenMessages = 0.2f;

    Repeat<TinyMessageItem> container = null!;

    double lastShowTime = double.NegativeInfinity;

    protected override Element Sketch() => Stack(container = Repeat<TinyMessageItem>().Gaps(12).Pin(Anchor.Top, y: 520));

    /// <summary>Toasts are never merged. One that comes hard upon the last request waits out the rest of the delay.</summary>
    internal void ShowMessage(string message, float duration)
    {
        double wait = lastShowTime + DelayBetweenMessages - Time.RealNow;
        lastShowTime = Time.RealNow;
        if (wait < 0)
            container.Add().ShowWithMessage(message, duration);
        else
            Start(ShowLater((float)wait, message, duration));
    }

    public override void Sample()
    {
        ShowMessage(Localization.GetTranslation("NO_INTERNET_KEY"), 60);
        ShowMessage(Localization.GetTranslation("SAVING_FAILED"), 60);
    }

    protected override void OnClosing()
    {
        StopAll();
        container.Clear();
    }

    IEnumerator<Wait> ShowLater(float seconds, string message, float duration)
    {
        yield return Wait.RealSeconds(seconds);
        container.Add().ShowWithMessage(message, duration);
    }
}

using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Ui.Shared.Toasts;

/// <summary>Holds the toasts. It stays open from the first toast on, and takes no taps.</summary>
[OnLayer(ScreenLayer.Overlay, order: 100, LoadOnDemand = true)]
public sealed class TinyMessagePopup : GameScreen, IWarmedAtStart
{
    const float DelayBetweenMessages = 0.2f;
    const float UsualTop = 520;
    const float LeastTop = 130;
    const float MostTop = 1500;

    Repeat<TinyMessageItem> container = null!;

    Tween lookingAround;
    double lastShowTime = double.NegativeInfinity;

    protected override Element Sketch() => Stack(container = Repeat<TinyMessageItem>().Gaps(12).Pin(Anchor.Top, y: UsualTop));

    /// <summary>If a toast is requested too soon after the last one, it appears after a short delay.</summary>
    internal void ShowMessage(string message, float duration, string? topic = null)
    {
        double wait = lastShowTime + DelayBetweenMessages - Time.RealNow;
        lastShowTime = Time.RealNow;
        if (wait < 0)
            Show(message, duration, topic);
        else
            Tween.After((float)wait, () => Show(message, duration, topic)).OnRealTime().Tag(this).TiedTo(Object);
    }

    /// <summary>Lets the toasts leave early, so that they don't cover a panel that opens.</summary>
    internal void MakeWay()
    {
        foreach (var toast in container.Rows.Where(row => row.IsShown))
            toast.Leave();
    }

    public override void Sample()
    {
        ShowMessage(Localization.GetTranslation("NO_INTERNET_KEY"), 60);
        ShowMessage(Localization.GetTranslation("SAVING_FAILED"), 60);
    }

    protected override void OnOpening()
    {
        WhileOpen.Add(UIManager, UIElementEvent.Opening, _ => LookAround());
        WhileOpen.Add(UIManager, UIElementEvent.Closing, _ => LookAround());
    }

    protected override void OnClosing()
    {
        Tween.KillAll(this);
        container.Clear();
    }

    void Show(string message, float duration, string? topic)
    {
        bool isAlone = !container.Rows.Any(row => row.IsShown);
        if (isAlone)
            container.Clear();
        var toast = container.Rows.FirstOrDefault(row => row.IsShown && topic is not null && row.Topic == topic) ?? container.Add();
        toast.Say(message, topic);
        if (isAlone)
            FindRoom();
        toast.Appear(duration);
    }

    /// <summary>After a screen has opened or closed, the toasts may need another place.</summary>
    void LookAround()
    {
        lookingAround.Kill();
        lookingAround = Tween.After(Motions.ArriveSeconds, FindRoom).OnRealTime().TiedTo(Object);
    }

    void FindRoom()
    {
        if (!container.Rows.Any(row => row.IsShown))
            return;
        container.Box.Position = new(0, -UsualTop);
        Box.Rebuild();
        var usual = container.Box.ScreenRect;
        float height = new FreeRoom().Nearest(usual, Screen.Height - MostTop, Screen.Height - LeastTop - usual.Height).Y;
        container.Box.Position += new Vector2(0, height - usual.Y);
    }
}

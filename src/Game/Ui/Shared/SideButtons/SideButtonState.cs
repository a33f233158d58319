using Tumbrix.Gameplay.Fx.Vibration;

namespace Tumbrix.Ui.Shared.SideButtons;

/// <summary>One look of a side button: an icon on a coloured disc, a line for a countdown or a word below it, and a badge.</summary>
public abstract class SideButtonState : View
{
    protected const float DiscSize = 140;

    Picture disc = null!;
    Button button = null!;
    Element captionPlate = null!;
    Label caption = null!;
    TimerComponent timerComp = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    /// <summary>Says whether the tap was accepted.</summary>
    internal Func<bool>? ClickCallback { get; private set; }
    public Picture IconImage { get; private set; } = null!;
    public Badge Badge { get; private set; } = null!;

    /// <summary>The square of the disc, to which a button may add parts of its own.</summary>
    public Element Face { get; private set; } = null!;

    internal string Colour
    {
        set => disc.Sprite = $"ui/round-{value}";
    }

    protected override Element Sketch()
    {
        Face = Stack(disc = Icon("ui/round-blue", DiscSize), IconImage = Icon("ui/gift", 108).Straddle(Anchor.Center, y: 6));
        captionPlate = Surface("ui/pill").Pad(6, 0).Sized(176, 46).With(caption = Small().InPoints(30)).Pin(Anchor.Bottom).Hidden();
        Badge = Badge().Straddle(Anchor.TopRight, 30, 22).Hidden();
        timerComp = Object.Add<TimerComponent>(timer => timer.TimerText = caption);
        return button = Tappable(Stack(Face.Pin(Anchor.Top), captionPlate, Badge).Sized(168, 166)).OnTap(OnButtonClicked);
    }

    /// <summary>Hiding it also lets go of its timer and its callback.</summary>
    public virtual void SetShown(bool on)
    {
        IsShown = on;
        if (on)
            return;
        UnbindTimer();
        ClearOnClick();
    }

    public void SetOnClick(Func<bool> callback) => ClickCallback = callback;

    public void ClearOnClick() => ClickCallback = null;

    public void SetButtonInteractable(bool on) => button.IsInteractable = on;

    public void BindTimer(SelfUpdatingTimer timer)
    {
        captionPlate.IsShown = true;
        timerComp.BindTimer(timer);
    }

    void UnbindTimer() => timerComp.UnbindTimer();

    /// <summary>An empty text takes the line away.</summary>
    public void SetTimerText(string text)
    {
        captionPlate.IsShown = text != "";
        caption.Text = text;
    }

    public void SetTimerRaw(TimeSpan time)
    {
        captionPlate.IsShown = true;
        timerComp.SetTimerRaw(time);
    }

    /// <summary>A word in the countdown's place, which follows the language.</summary>
    public void SayCaption(string key, params object?[] values)
    {
        captionPlate.IsShown = true;
        caption.Say(key, values);
    }

    public void SetBadgeVisibility(bool on) => Badge.IsShown = on;

    public void SetIcon(string sprite) => IconImage.Sprite = sprite;

    public override void Sample()
    {
        SetTimerRaw(new TimeSpan(23, 59, 0));
        SetBadgeVisibility(true);
    }

    void OnButtonClicked()
    {
        if (ClickCallback?.Invoke() == true)
            hapticsController.PlayButtonPress();
        else
            hapticsController.PlayDeny();
    }
}

public static class SideButtonLooks
{
    /// <summary>For sketches: the disc's colour, the icon and perhaps a word below it.</summary>
    public static T Wearing<T>(this T state, string colour, string icon, string? captionKey = null)
        where T : SideButtonState
    {
        state.Colour = colour;
        state.SetIcon(icon);
        if (captionKey is not null)
            state.SayCaption(captionKey);
        return state;
    }
}

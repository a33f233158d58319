using Tumbrix.Gameplay.Fx.Vibration;

namespace Tumbrix.Ui.Shared.SideButtons;

/// <summary>One look of a side button: a coloured disc with an icon and a badge, and below it a name and sometimes a countdown.</summary>
public abstract class SideButtonState : View
{
    protected const float DiscSize = 140;

    Picture disc = null!;
    Button button = null!;
    Label name = null!;
    Label time = null!;
    TimerComponent timerComp = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    /// <summary>Called at a tap. Returns whether the tap was accepted.</summary>
    internal Func<bool>? ClickCallback { get; private set; }
    public Picture IconImage { get; private set; } = null!;
    public Badge Badge { get; private set; } = null!;

    /// <summary>The disc with its icon. A button may add parts of its own.</summary>
    public Element Face { get; private set; } = null!;

    internal string Colour
    {
        set => disc.Sprite = $"ui/round-{value}";
    }

    protected override Element Sketch()
    {
        Face = Stack(disc = Icon("ui/round-blue", DiscSize), IconImage = Icon("ui/gift", 92).Straddle(Anchor.Center, y: 10));
        Badge = Badge().Straddle(Anchor.TopRight, 30, 22).Hidden();
        var plate = Surface("ui/pill")
            .Lined(Axis.Y)
            .Gaps(-6)
            .Pad(6, 2)
            .Wide(176)
            .With(name = Small().InPoints(30), time = Small().InPoints(28).Hidden());
        timerComp = Object.Add<TimerComponent>(timer => timer.TimerText = time);
        return button = Tappable(Column(Stack(Face, Badge).Sized(168, 124), plate).Gaps(0)).OnTap(OnButtonClicked);
    }

    /// <summary>Shows or hides this look of the button. Hiding it also removes its timer and its callback.</summary>
    public virtual void SetShown(bool on)
    {
        IsShown = on;
        if (on)
            return;
        timerComp.UnbindTimer();
        ClearOnClick();
    }

    public void SetOnClick(Func<bool> callback) => ClickCallback = callback;

    public void ClearOnClick() => ClickCallback = null;

    public void SetButtonInteractable(bool on) => button.IsInteractable = on;

    public void BindTimer(SelfUpdatingTimer timer)
    {
        time.IsShown = true;
        timerComp.BindTimer(timer);
    }

    public void SetTimerRaw(TimeSpan time)
    {
        this.time.IsShown = true;
        timerComp.SetTimerRaw(time);
    }

    public void SayName(string key) => name.Say(key);

    /// <summary>Sets a name that is already translated.</summary>
    public void SetName(string text) => name.Text = text;

    public void SetBadgeVisibility(bool on) => Badge.IsShown = on;

    public void SetIcon(string sprite) => IconImage.Sprite = sprite;

    public override void Sample()
    {
        SayName("QUESTS_BUTTON");
        SetTimerRaw(new TimeSpan(23, 59, 0));
        SetBadgeVisibility(true);
    }

    void OnButtonClicked()
    {
        if (ClickCallback?.Invoke() != true)
            hapticsController.PlayDeny();
    }
}

public static class SideButtonLooks
{
    /// <summary>For sketches: sets the disc's colour, the icon and the name.</summary>
    public static T Wearing<T>(this T state, string colour, string icon, string nameKey)
        where T : SideButtonState
    {
        state.Colour = colour;
        state.SetIcon(icon);
        state.SayName(nameKey);
        return state;
    }
}

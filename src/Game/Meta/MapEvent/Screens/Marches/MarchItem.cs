/*
 * Draws one march slot and reports taps on it through two events, leaving their meaning to the
 * owner. SetState comes first: it picks the look for the state and resets the countdown.
 * SetTimeLeft is then called repeatedly while the march is under way.
 */
using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent.Screens.Marches;

/// <summary>One march slot: a picture of what its army does, above a button.</summary>
sealed class MarchItem : View
{
    const float Width = 168;

    Picture icon = null!;
    Bar progress = null!;
    Picture face = null!;
    Label caption = null!;
    Badge badge = null!;
    /// <summary>
    /// The seconds last written to the caption. SetState puts -1 here, which no countdown value can
    /// equal.
    /// </summary>
    int shownSeconds;

    public event Action? Clicked;
    public event Action? IconClicked;

    public MarchStateType State { get; private set; }
    public MarchData? March { get; private set; }
    /// <summary>
    /// False for an empty slot as well, since a null march fails the pattern.
    /// </summary>
    public bool IsUnderWay => March is { IsOver: false };
    public Button Button { get; private set; } = null!;

    /// <summary>
    /// A tap on the picture raises IconClicked while a march is under way; otherwise it raises
    /// Clicked, just as the button does.
    /// </summary>
    protected override Element Sketch() =>
        Column(
                Tappable(
                        Stack(
                            Surface("ui/card-dark").Sized(Width, 136),
                            Column(icon = Icon("map/marcher"), progress = Bar("green").Sized(Width - 24, 30)).Gaps(0)
                        )
                    )
                    .Named("Picture")
                    .With(badge = Badge())
                    .OnTap(() => (IsUnderWay ? IconClicked : Clicked)?.Invoke()),
                Button = Tappable(
                        face = Surface("ui/button-blue").Lined(Axis.X).Pad(12, 4, 12, 16).Sized(Width, 84).With(caption = Small())
                    )
                    .OnTap(() => Clicked?.Invoke())
            )
            .Gaps(-4);

    public void SetState(MarchStateType type, MarchData? march)
    {
        var look = MarchItemState.Of(type);
        State = type;
        March = march;
        face.Sprite = $"ui/button-{look.Colour}";
        float size = IsUnderWay ? 90 : 110;
        icon.Sized(size, size).Sprite = look.Icon;
        progress.IsShown = IsUnderWay;
        badge.IsShown = march is { IsOver: true };
        // Without this reset, a new march with the same seconds left as the previous one would not
        // get its caption and progress written.
        shownSeconds = -1;
        caption.InPoints(type == MarchStateType.Purchasable ? 56 : 32);
        // A state without a key keeps the old caption until SetTimeLeft writes the countdown.
        if (look.Key is not null)
            caption.Say(look.Key);
    }

    public void SetTimeLeft(TimeSpan timeLeft, TimeSpan totalDuration)
    {
        // Rounds up and stops at 0: 0.2 seconds left gives 1, and -3 gives 0.
        var seconds = (int)Math.Max(0, Math.Ceiling(timeLeft.TotalSeconds));
        if (seconds == shownSeconds)
            return;
        shownSeconds = seconds;
        // At 0 the bar is simply full, with no division by the duration. With 30 of 120 seconds
        // left it stands at 1 - 0.25 = 0.75.
        progress.Value = seconds == 0 ? 1 : Mathf.Clamp01(1 - (float)(timeLeft / totalDuration));
        caption.Text = TimerUtils.GetTranslationTimer(TimeSpan.FromSeconds(seconds), TimerFormat.TwoFromDayToSecond);
    }

    public override void Sample() => SetState(MarchStateType.ClaimableChest, new() { IsOver = true });
}

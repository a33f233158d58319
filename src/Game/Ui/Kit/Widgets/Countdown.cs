namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>Shows the time left next to a stopwatch icon.</summary>
public sealed class Countdown : Widget
{
    internal Picture Icon { get; private set; } = null!;
    internal Label Caption { get; private set; } = null!;

    internal TimerComponent Timer { get; private set; } = null!;

    protected override Element Sketch() =>
        Pill(Icon = Icon("ui/stopwatch", 48), Caption = Small())
            .Pad(16, 6, 24, 6)
            .Also(_ => Timer = Object.Add<TimerComponent>(timer => timer.TimerText = Caption));

    /// <summary>Makes the countdown larger, for screens on which the time left is important.</summary>
    public Countdown Large()
    {
        Icon.Sized(64, 64);
        Caption.InPoints(48);
        return this;
    }

    /// <summary>Shows the translation of a key before the time.</summary>
    public Countdown After(string key)
    {
        Timer.StringFormat = "{0} {1}";
        Timer.PrefixLocId = key;
        return this;
    }

    /// <summary>Shows the time left on the timer and keeps it up to date.</summary>
    public void BindTimer(SelfUpdatingTimer timer) => Timer.BindTimer(timer);

    public void UnbindTimer() => Timer.UnbindTimer();

    /// <summary>Shows a fixed time, which doesn't run.</summary>
    public Countdown Show(TimeSpan time)
    {
        Timer.SetTimerRaw(time);
        return this;
    }
}

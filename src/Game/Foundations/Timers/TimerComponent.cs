using System.Globalization;

namespace Tumbrix.Foundations.Timers;

/// <summary>Shows a countdown in a label, in a text in the world, or in both.</summary>
public sealed class TimerComponent : Component
{
    public Label? TimerText;
    public Text? TimerTextWorld;
    public TimerFormat TimeFormat = TimerFormat.TwoFromDayToSecond;

    /// <summary>The format of the text, if any: {0} is the translated prefix, and {1} is the time.</summary>
    public string StringFormat = "";
    public string PrefixLocId = "";

    internal SelfUpdatingTimer? BindedTimer { get; private set; }

    public void BindTimer(SelfUpdatingTimer timer)
    {
        if (BindedTimer == timer)
            return;
        UnbindTimer();
        BindedTimer = timer;
        timer.OnUpdate += ShowBoundTimer;
        ShowBoundTimer();
    }

    public void UnbindTimer()
    {
        BindedTimer?.OnUpdate -= ShowBoundTimer;
        BindedTimer = null;
    }

    public void SetTimerRaw(TimeSpan time)
    {
        string text = TimerUtils.GetTranslationTimer(time, TimeFormat);
        if (!string.IsNullOrWhiteSpace(StringFormat))
            text = string.Format(
                CultureInfo.InvariantCulture,
                StringFormat,
                Localization.GetTranslation(PrefixLocId, logError: true),
                text
            );
        TimerText?.Text = text;
        TimerTextWorld?.Value = text;
    }

    protected override void OnDestroy() => UnbindTimer();

    void ShowBoundTimer()
    {
        if (BindedTimer is not null)
            SetTimerRaw(BindedTimer.Timer);
    }
}

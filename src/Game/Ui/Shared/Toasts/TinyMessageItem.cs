/*
 * Shows one message for a while and then leaves; Say sets the text and topic, and Appear starts
 * the countdown in real time.
 */
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Ui.Shared.Toasts;

/// <summary>A short message that disappears by itself.</summary>
sealed class TinyMessageItem : View
{
    Label text = null!;

    Tween closeTween;

    public string? Topic { get; private set; }

    protected override Element Sketch() => Toast(text = Text()).Also(it => it.Object.Add<Adornment>());

    public void Say(string message, string? topic = null)
    {
        text.Text = message;
        Topic = topic;
    }

    public void Appear(float duration)
    {
        // A toast can be reused while it is shown, and the old countdown would then send it away
        // too early.
        closeTween.Kill();
        this.Arrive();
        closeTween = Tween.After(duration, () => this.Leave()).OnRealTime();
    }

    public override void Sample() => Say(Localization.GetTranslation("NO_INTERNET_KEY"));

    protected override void OnDisable() => closeTween.Kill();
}

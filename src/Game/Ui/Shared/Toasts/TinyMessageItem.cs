using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Ui.Shared.Toasts;

/// <summary>One toast.</summary>
sealed class TinyMessageItem : View
{
    Label text = null!;

    Tween closeTween;

    protected override Element Sketch() => Toast(text = Text()).Also(it => it.Object.Add<Adornment>());

    public void Say(string message) => text.Text = message;

    public void Appear(float duration)
    {
        this.Arrive();
        closeTween = Tween.After(duration, () => this.Leave()).OnRealTime();
    }

    public override void Sample() => Say(Localization.GetTranslation("NO_INTERNET_KEY"));

    protected override void OnDisable() => closeTween.Kill();
}

namespace Tumbrix.Ui.Shared.Toasts;

/// <summary>One toast.</summary>
sealed class TinyMessageItem : View
{
    Label text = null!;

    Tween closeTween;

    protected override Element Sketch() => Toast(text = Text());

    public void ShowWithMessage(string message, float duration)
    {
        text.Text = message;
        this.Arrive();
        closeTween = Tween.After(duration, () => this.Leave()).OnRealTime();
    }

    public override void Sample() => ShowWithMessage(Localization.GetTranslation("NO_INTERNET_KEY"), 60);

    protected override void OnDisable() => closeTween.Kill();
}

/*
 * Draws the splash and switches it between three states: logo, support message and hidden. Show
 * restores the logo from any of them, ShowSupportMessage swaps the logo for the panel, and
 * SetAnimationHide fades the view and then raises OnHide.
 */
namespace Tumbrix.Core.Boot;

/// <summary>Covers the game while it loads. The splash then fades out, if <see cref="CanHide"/> allows that.</summary>
public sealed class SplashScreenView : View
{
    const float FadeDuration = 0.2f;

    Element logo = null!;
    SplashBrokenPanel brokenPanel = null!;
    Tween fadeTween;

    internal event Action? OnHide;

    public override bool IsFullScreen => true;
    /// <summary>
    /// Checked only when a fade is about to begin, so clearing it does not stop a fade that is
    /// under way. Show sets it again, which ends the hold left by an earlier failure.
    /// </summary>
    internal bool CanHide { get; set; } = true;

    protected override Element Sketch() =>
        Stack(
            Backdrop().Solid(),
            logo = Column(Stack(Rays(1900, Blue).Faded(0.7f), Icon("ui/logo", 940)), Insert<BouncingBalls>()).Gaps(0),
            brokenPanel = Insert<SplashBrokenPanel>().Hidden(),
            Tappable(Small(BuildRuntimeInfo.Version).Faded(0.6f))
                .Named("Version")
                .Sized(300, Sizes.Target)
                .Pin(Anchor.Bottom, 0, Sizes.Gap)
                .OnTap(() => App.Clipboard = BuildRuntimeInfo.Version)
        );

    internal void Show()
    {
        // A fade that is still running would go on lowering the alpha and then hide the splash
        // just shown.
        fadeTween.Kill();
        CanHide = true;
        brokenPanel.Hidden();
        logo.Hidden(false);
        this.Faded(1).Hidden(false);
    }

    internal void SetAnimationHide()
    {
        if (!CanHide)
            return;
        fadeTween.Kill();
        fadeTween = Tween.Value(1, 0, FadeDuration, alpha => this.Faded(alpha)).Ease(Ease.Linear).OnRealTime().OnComplete(Hide);
    }

    internal void ShowSupportMessage(string userID, string logs)
    {
        logo.Hidden();
        brokenPanel.Hidden(false).ShowSupportMessage(userID, logs);
    }

    protected override void OnDisable() => fadeTween.Kill();

    void Hide()
    {
        this.Hidden();
        OnHide?.Invoke();
    }
}

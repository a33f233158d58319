namespace Tumbrix.Core.Boot;

/// <summary>Covers the game while it loads. It fades away, unless it has had to offer support.</summary>
public sealed class SplashScreenView : View
{
    const float FadeDuration = 0.2f;

    Element logo = null!;
    SplashBrokenPanel brokenPanel = null!;
    Tween fadeTween;

    public event Action? OnHide;

    public override bool IsFullScreen => true;
    public bool CanHide { get; set; } = true;

    protected override Element Sketch() =>
        Stack(
            Backdrop().Solid(),
            logo = Column(Stack(Rays(1700).Tint(Blue).Faded(0.7f), Icon("ui/logo", 940)), Insert<BouncingBalls>()).Gaps(0),
            brokenPanel = Insert<SplashBrokenPanel>().Hidden(),
            Tappable(Small(BuildRuntimeInfo.Version).Faded(0.6f))
                .Named("Version")
                .Sized(300, Sizes.Target)
                .Pin(Anchor.Bottom, 0, Sizes.Gap)
                .OnTap(() => App.Clipboard = BuildRuntimeInfo.Version)
        );

    public void Show()
    {
        fadeTween.Kill();
        CanHide = true;
        brokenPanel.Hidden();
        logo.Hidden(false);
        this.Faded(1).Hidden(false);
    }

    public void SetAnimationHide()
    {
        if (!CanHide)
            return;
        fadeTween.Kill();
        fadeTween = Tween.Value(1, 0, FadeDuration, alpha => this.Faded(alpha)).Ease(Ease.Linear).OnRealTime().OnComplete(Hide);
    }

    public void ShowSupportMessage(string userID, string logs)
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

namespace Tumbrix.Gameplay.Modes.Bridge.Screens;

/// <summary>The bridge's health bar, which hangs under the bridge in the world.</summary>
abstract class DestroyableFloorHealthViewBase : View
{
    protected const float InitialFillWidth = 420;
    protected const float FillHeight = 44;
    const float FadeSeconds = 0.2f;

    /// <summary>The round ends of a narrower fill would overlap.</summary>
    const float LeastDrawnWidth = 22;

    Tween showTween;
    Tween hideTween;
    long shownNumber = -1;

    public float FillWidth { get; private set; }
    public Label HealthText { get; private set; } = null!;

    /// <summary>Explains the bar to a player who hasn't seen the bridge's introduction yet.</summary>
    public Element Hint { get; private set; } = null!;

    protected Picture HealthBarFill { get; private set; } = null!;
    protected Picture HeartIcon { get; private set; } = null!;

    /// <summary>The bar's groove, as wide as a full bar. Everything in it is pinned to its left.</summary>
    protected Element Groove { get; private set; } = null!;

    CanvasGroup Group => Ensure<CanvasGroup>();

    protected override Element Sketch() =>
        Surface("ui/bar")
            .Pad(6)
            .With(
                Groove = Stack([.. BehindFill(), HealthBarFill = Piece(Green)]).Sized(InitialFillWidth, FillHeight),
                HealthText = Small().Cover(),
                // A heart alone would look like the cannon's own health.
                Icon("item/bridge", 92).Straddle(Anchor.Left, -30),
                HeartIcon = Icon("ui/heart", 52).Straddle(Anchor.Left, 4, -26),
                // The hint fits between the two gauges in the lower corners of the screen.
                Hint = Pill(Small("TUTORIAL_BRIDGE").Sized(530, 112)).Straddle(Anchor.Bottom, y: -78).Hidden()
            );

    /// <summary>Called before <see cref="OnDamage"/> or <see cref="OnHeal"/>.</summary>
    public abstract void SetProgress(float progress, float fullHp);

    public abstract void OnDamage(float oldValue, float newValue, float fullHealth);

    public abstract void OnHeal(float oldValue, float newValue, float fullHealth);

    public virtual void SetProgressWithoutAnimation(float progress, float fullHp)
    {
        SetFillWidth(InitialFillWidth * progress);
        SetNumber((long)(progress * (double)fullHp));
    }

    public void Show(bool force)
    {
        if (force || !showTween.IsActive)
            showTween = FadeTo(1);
    }

    public void Hide(bool force)
    {
        if (force || !hideTween.IsActive)
            hideTween = FadeTo(0);
    }

    public virtual void HideImmediate()
    {
        Tween.KillAll(Group);
        Group.Alpha = 0;
    }

    public override void Sample()
    {
        SetProgressWithoutAnimation(0.6f, 2400);
        Hint.IsShown = true;
    }

    protected static Picture Piece(Color color) => Surface("ui/bar-white").Tint(color).High(FillHeight).Pin(Anchor.Left);

    protected static void SetWidth(Picture piece, float width) => piece.Hidden(width <= 0).Wide(Math.Max(width, LeastDrawnWidth));

    protected virtual Element[] BehindFill() => [];

    protected void SetFillWidth(float width)
    {
        FillWidth = width;
        SetWidth(HealthBarFill, width);
    }

    protected void SetNumber(long number)
    {
        if (number != shownNumber)
            HealthText.Renderer.Set(number.ToSimpleK(stackalloc char[24]));
        shownNumber = number;
    }

    Tween FadeTo(float alpha)
    {
        Tween.KillAll(Group);
        return Group.FadeTo(alpha, Math.Abs(alpha - Group.Alpha) * FadeSeconds).OnRealTime();
    }
}

/*
 * Draws a slice as a radially filled disc and places the prize along the slice's middle line. The
 * wheel tilts the whole view to its position and calls SetAngleSize, so all angles in here are
 * relative to the slice's own start. Taps on the main and the extra prize go to one callback,
 * which tells them apart by a flag.
 */
namespace Tumbrix.Meta.Wheel.Screens;

/// <summary>One slot of a wheel: a slice of the disc that begins at the top and runs clockwise, with its prize in the middle.</summary>
sealed class LuckyWheelSector : View
{
    const float Diameter = 800;
    const float ContentRadius = 268;
    const float WinFlash = 0.55f;

    Picture background = null!;
    Element content = null!;
    Picture icon = null!;
    Label amountText = null!;
    Element extraContainer = null!;
    Picture extraIcon = null!;
    Label extraAmountText = null!;
    Sparks winFx = null!;

    Action<bool>? onPreview;

    /// <summary>
    /// The beam is as long as the disc's radius and is pinned at the top, so it marks the edge at
    /// which the slice begins.
    /// </summary>
    protected override Element Sketch() =>
        Stack(
            background = Icon("wheel/disc", Diameter).Also(it => it.Image.Fill = ImageFill.Radial),
            Surface("fx/beam").Tint(Navy).Sized(12, Diameter / 2).Pin(Anchor.Top),
            content = Column(
                    Column(icon = Icon("currency/coin", 124), amountText = Strong().Outlined())
                        .Gaps(-10)
                        .OnTap(() => onPreview?.Invoke(false)),
                    extraContainer = Row(extraIcon = Icon("currency/coin", 52), extraAmountText = Small())
                        .Gaps(0)
                        .OnTap(() => onPreview?.Invoke(true)),
                    winFx = Sparks()
                )
                .Gaps(0)
                .Straddle(Anchor.Center)
        );

    /// <summary>
    /// Lets callers place effects and previews at the prize that they mean.
    /// </summary>
    public Element IconOf(bool isExtra) => isExtra ? extraIcon : icon;

    /// <summary>
    /// For 45 degrees, an eighth of the disc is filled. The content sits at 90 - 22.5 = 67.5
    /// degrees and is tilted by -22.5, so that it points outwards and stands upright when the
    /// slice's middle is at the top.
    /// </summary>
    public void SetAngleSize(float angle)
    {
        background.Image.FillAmount = angle / 360;
        content.Tilted(-angle / 2).Box.Position = Vector2.FromAngle(90 - angle / 2) * ContentRadius;
    }

    public void SetColor(Color color) => background.Tint(color);

    public void SetPrize(string sprite, string amount)
    {
        icon.Sprite = sprite;
        amountText.Text = amount;
    }

    /// <summary>Shows what the player gets besides the revive, or nothing if the sprite is null.</summary>
    public void SetExtra(string? sprite, string amount)
    {
        // The sprite alone decides whether the row is shown; the amount is set even while it is
        // hidden.
        extraContainer.IsShown = sprite is not null;
        extraIcon.Sprite = sprite ?? "";
        extraAmountText.Text = amount;
    }

    /// <param name="preview">Called with true if the extra prize was tapped.</param>
    public void SetOnPreviewClick(Action<bool> preview) => onPreview = preview;

    public void PlayWinFx()
    {
        winFx.Throw();
        content.Bump();
        // The passes alternate between 0 and WinFlash. Their number is even, so the slice ends
        // without any flash left on it.
        Tween
            .Value(0, WinFlash, 0.12f, alpha => background.Image.Flash = White.WithAlpha(alpha))
            .Loops(6, LoopType.YoYo)
            .OnRealTime()
            .TiedTo(Object);
    }

    public override void Sample()
    {
        SetAngleSize(45);
        SetColor(Red);
        SetPrize("currency/life", "x1");
        SetExtra("currency/coin", "250");
    }
}

/*
 * Draws the charge as a disc that jumps up but sinks smoothly. Fill is the target, and the image's
 * FillAmount is what is drawn. The setter only raises the drawn level; OnUpdate lowers it towards
 * the target.
 */
namespace Tumbrix.Ui.LevelFlow.Gauges;

/// <summary>A round gauge that fills with colour from the bottom.</summary>
sealed class ChargeOrb : ChargeFace
{
    const float DrainedPerSecond = 5;

    Picture fillImage = null!;
    Picture icon = null!;

    public override float Fill
    {
        get;
        set
        {
            field = value;
            Rise();
        }
    }

    protected override Element Sketch() =>
        Emblem(
            200,
            Icon("ui/round-grey").Tint(Color.Lerp(Slate, White, 0.35f)).Cover(),
            fillImage = Icon("ui/round-blue").Cover().Also(it => it.Image.Fill = ImageFill.Vertical),
            Icon("ui/bezel", 216).Straddle(Anchor.Center),
            icon = Icon("", 136).Straddle(Anchor.Center, y: 2)
        );

    /// <summary>
    /// Nothing drains while the orb is disabled, so it starts at the target instead of sinking from
    /// an old level.
    /// </summary>
    protected override void OnEnable() => fillImage.Image.FillAmount = Fill;

    protected override void OnUpdate()
    {
        // This may go below the target, and Rise then lifts it back. A full orb empties in 0.2 s.
        fillImage.Image.FillAmount -= DrainedPerSecond * Time.RealDelta;
        Rise();
    }

    /// <summary>Shows an increase at once. <see cref="OnUpdate"/> shows a decrease gradually.</summary>
    void Rise() => fillImage.Image.FillAmount = Math.Max(fillImage.Image.FillAmount, Fill);

    public override void Wear(ChargeSkin skin, int tier)
    {
        icon.Sprite = skin.SpriteAt(tier);
        fillImage.Sprite = $"ui/round-{skin.Colour}";
    }
}

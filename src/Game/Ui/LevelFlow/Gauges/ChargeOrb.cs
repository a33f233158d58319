namespace Tumbrix.Ui.LevelFlow.Gauges;

/// <summary>A round gauge that fills with colour from the bottom.</summary>
sealed class ChargeOrb : ChargeFace
{
    Picture fillImage = null!;
    Picture icon = null!;

    public override float Fill
    {
        get => fillImage.Image.FillAmount;
        set => fillImage.Image.FillAmount = value;
    }

    protected override Element Sketch() =>
        Emblem(
            200,
            Icon("ui/round-grey").Tint(Color.Lerp(Slate, White, 0.35f)).Cover(),
            fillImage = Icon("ui/round-blue").Cover().Also(it => it.Image.Fill = ImageFill.Vertical),
            Icon("ui/bezel", 216).Straddle(Anchor.Center),
            icon = Icon("", 136).Straddle(Anchor.Center, y: 2)
        );

    public override void Wear(ChargeSkin skin, int tier)
    {
        icon.Sprite = skin.SpriteAt(tier);
        fillImage.Sprite = $"ui/round-{skin.Colour}";
    }
}

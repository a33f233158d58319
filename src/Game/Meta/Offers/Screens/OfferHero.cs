/*
 * Stacks rays, a scene, a prize and a tilted seal into the picture of an offer. Prize and seal
 * start hidden and wait for ShowPrize and ShowValue, so a popup that calls neither shows just the
 * scene on its rays.
 */
namespace Tumbrix.Meta.Offers.Screens;

/// <summary>The picture over an offer, with a seal that shows the offer's value.</summary>
sealed class OfferHero : View
{
    Picture scene = null!;
    Picture prize = null!;
    Picture seal = null!;
    Label valueText = null!;

    protected override Element Sketch() =>
        Stack(
                Rays(760),
                scene = Icon("offer/starter").Sized(884, 494),
                prize = Icon("ui/gift", 325).Straddle(Anchor.Center, y: 44).Hidden().Beating(),
                seal = Icon("offer/seal", 210)
                    .Straddle(Anchor.TopLeft, 70, 90)
                    .Tilted(12)
                    .Hidden()
                    .With(valueText = Text().Outlined().Wide(122))
            )
            .Sized(850, 494);

    /// <summary>
    /// Returns the hero itself, so that it can be called inside a layout expression.
    /// </summary>
    public OfferHero Picturing(string sprite) => this.Also(it => it.scene.Sprite = sprite);

    /// <summary>A null or empty name hides the prize.</summary>
    public void ShowPrize(string? sprite) => prize.Hidden(string.IsNullOrEmpty(sprite)).Sprite = sprite ?? "";

    /// <summary>
    /// Reveals the seal as well; no method here hides it again.
    /// </summary>
    public void ShowValue(int percent)
    {
        seal.IsShown = true;
        valueText.Say("OFFER_VALUE_FORMAT", percent);
    }

    public override void Sample() => ShowValue(290);
}

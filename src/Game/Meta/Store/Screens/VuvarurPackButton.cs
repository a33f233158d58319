/*
 * Shows one ticket pack with its count, picture and buy button; Show fills the elements that
 * Sketch made, and the product ID passed to the buy button decides what is sold.
 */
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Purchases;
using static Tumbrix.Meta.Store.Screens.ShopWindow;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>A pack of tickets for real money.</summary>
sealed class VuvarurPackButton : View
{
    Label vuvarurCount = null!;
    Picture picture = null!;
    Element bestValue = null!;
    IAPButtonVisual buy = null!;

    protected override Element Sketch() =>
        Pack("purple", vuvarurCount = Heading(), picture = Icon("pack/tickets-1").Sized(192, 168), buy = ProductButton())
            .With(bestValue = BestValue())
            .Also(_ => buy.Button.AtLeast(200, 124).Wide(200).Pad(14, 10, 14, 22));

    /// <param name="rank">From 1, the smallest pack, to 4.</param>
    public void Show(int rank, string productId, int count, bool isBestValue)
    {
        this.Named($"Tickets{rank}");
        // The rank is part of the sprite's name, so rank 4 needs "pack/tickets-4"; a further rank
        // needs its own picture.
        picture.Sprite = $"pack/tickets-{rank}";
        vuvarurCount.Text = "x" + NumberText.Of(count);
        bestValue.IsShown = isBestValue;
        buy.Init(productId);
    }

    public override void Sample() => Show(rank: 4, new VuvarurConfig().VuvarurPack4.Key, count: 200, isBestValue: true);
}

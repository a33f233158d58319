namespace Tumbrix.Meta.Upgrades.Screens;

/// <summary>A power upgrade's button, with a face for each <see cref="LevelUpgradeButtonState"/>. A grey one still hears taps.</summary>
public sealed class UpgradeButtonState : View
{
    const string Coin = "currency/coin";

    Element savedPrice = null!;
    Label savedAmount = null!;
    Element rvCounter = null!;
    Label rvCounterText = null!;

    public Button Button { get; private set; } = null!;

    protected override Element Sketch() =>
        Button = Push("green", "UPGRADE")
            .Priced(Coin, "0")
            .Sized(310, 156)
            .Pad(18, 10, 18, 22)
            .With(
                savedPrice = Sticker("grey", Icon(Coin, 38), savedAmount = Small()).Straddle(Anchor.Bottom, y: -2),
                rvCounter = Sticker("red", rvCounterText = Small()).Straddle(Anchor.TopRight, 14, 8)
            );

    /// <param name="alwaysPriced">Every free face shows the price that it saves.</param>
    public void Show(UpgradeOffer offer, bool alwaysPriced = false)
    {
        var price = offer.Price.ToLine();
        var (colour, caption, icon, amount) = offer switch
        {
            { State: LevelUpgradeButtonState.Maxed } => ("yellow", "UPGRADE_POWER", "currency/star", "MAX"),
            { IsForTicket: true } => ("purple", "UPGRADE", "currency/ticket", "1"),
            { IsFree: true } => ("blue", "UPGRADE", "ui/video", "FREE"),
            { State: LevelUpgradeButtonState.Coins } => ("green", "UPGRADE", Coin, price),
            _ => ("grey", "UPGRADE", Coin, price),
        };
        Button.Colour = colour;
        Button.IsInteractable = true;
        Button.Caption.Say(caption);
        Button.Price.Show(icon, "").Amount.Say(amount);
        savedPrice.IsShown = alwaysPriced
            ? offer.IsFree
            : offer.State is LevelUpgradeButtonState.RvWithCoins or LevelUpgradeButtonState.VuvarurWithCoins;
        savedAmount.Text = price;
        rvCounter.IsShown = offer.FreeLeft is not null;
        rvCounterText.Show(offer.FreeLeft ?? 0);
    }

    public override void Sample() => Show(new(LevelUpgradeButtonState.RvWithCoins, SuperNumber.ConvertToSuperNumber(1250), FreeLeft: 4));
}

namespace Tumbrix.Meta.Upgrades.Screens;

/// <summary>A power upgrade's button, with a face for each <see cref="LevelUpgradeButtonState"/>. A grey one still hears taps.</summary>
public sealed class UpgradeButtonState : View
{
    const string Coin = "currency/coin";

    /// <summary>A finger that taps faster than this is still buying with coins.</summary>
    const float RestSeconds = 0.7f;

    Element rvCounter = null!;
    Label rvCounterText = null!;

    double lastPressAt = double.NegativeInfinity;
    bool isForCoins;
    bool isHeldBack;

    public Button Button { get; private set; } = null!;

    bool IsFingerBusy => Time.RealNow - lastPressAt < RestSeconds;

    protected override Element Sketch() =>
        Button = Push(Onward, "UPGRADE", "ui/video")
            .Priced(Coin, "0")
            .Sized(310, 156)
            .Pad(18, 10, 18, 22)
            .With(rvCounter = Sticker("red", rvCounterText = Small()).Straddle(Anchor.TopRight, 14, 8))
            .Also(it => it.Icon.Hidden().Sized(Sizes.BigButtonIcon, Sizes.BigButtonIcon));

    protected override void OnUpdate()
    {
        if (Input.WentDown && (isForCoins || isHeldBack))
            lastPressAt = Time.RealNow;
        if (isHeldBack && !IsFingerBusy)
            HoldBack(false);
    }

    public void Show(UpgradeOffer offer)
    {
        if (offer is { IsFree: true, IsForTicket: false })
            ShowAdvert();
        else
            ShowPrice(offer);
        Button.IsInteractable = true;
        rvCounter.IsShown = offer.FreeLeft is not null;
        rvCounterText.Show(offer.FreeLeft ?? 0);
        HoldBack(offer.IsFree && (isHeldBack || (isForCoins && IsFingerBusy)));
        isForCoins = offer.State == LevelUpgradeButtonState.Coins;
    }

    public override void Sample() => Show(new(LevelUpgradeButtonState.RvWithCoins, 1250, FreeLeft: 4));

    void ShowAdvert()
    {
        Button.Purpose = Video;
        Button.IsOff = false;
        Button.Icon.IsShown = true;
        Button.Price.IsShown = false;
        Button.Caption.InPoints(56).Say("FREE");
    }

    void ShowPrice(UpgradeOffer offer)
    {
        var (caption, icon, amount) = offer switch
        {
            { State: LevelUpgradeButtonState.Maxed } => ("UPGRADE_POWER", "currency/star", "MAX"),
            { IsForTicket: true } => ("UPGRADE", "currency/ticket", "1"),
            _ => ("UPGRADE", Coin, offer.Price.ToLine()),
        };
        Button.Purpose = offer.IsForTicket ? Video : Onward;
        Button.Icon.IsShown = false;
        Button.Caption.Say(caption);
        Button.Priced(icon, "").Price.Amount.Say(amount);
        Button.IsOff = !offer.IsForTicket && offer.State != LevelUpgradeButtonState.Coins;
    }

    /// <summary>An advert or a ticket that takes the place of the coins is deaf until the finger has rested.</summary>
    void HoldBack(bool isDeaf)
    {
        isHeldBack = isDeaf;
        Button.Faded(isDeaf ? 0.55f : 1).Ensure<CanvasGroup>().IsInteractable = !isDeaf;
    }
}

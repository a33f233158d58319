namespace Tumbrix.Meta.Upgrades.Screens;

/// <summary>A power upgrade's button. Its look depends on the <see cref="LevelUpgradeButtonState"/>.</summary>
public sealed class UpgradeButtonState : View
{
    const string Coin = "currency/coin";

    /// <summary>For this long after a tap, the player counts as still tapping if the pointer stays on the button.</summary>
    const float RestSeconds = 1.5f;

    Element rvCounter = null!;
    Label rvCounterText = null!;

    double lastPressAt = double.NegativeInfinity;
    double changedAt = double.NegativeInfinity;
    bool isForCoins;

    /// <summary>The change that waits until the player has stopped tapping.</summary>
    Action? held;

    public Button Button { get; private set; } = null!;

    bool IsFingerBusy => Time.RealNow - lastPressAt < RestSeconds && Button.Box.Covers(Input.Position);

    protected override Element Sketch() =>
        Button = Push(Onward, "UPGRADE", "ui/video")
            .Priced(Coin, "0")
            .Sized(310, 156)
            .Pad(18, 10, 18, 22)
            .With(rvCounter = Sticker("red", rvCounterText = Small()).Straddle(Anchor.TopRight, 14, 8))
            .Also(it => it.Icon.Hidden().Sized(Sizes.BigButtonIcon, Sizes.BigButtonIcon));

    protected override void OnUpdate()
    {
        if (Input.WentDown && (isForCoins || held is not null))
            lastPressAt = Time.RealNow;
        if (held is { } change && !IsFingerBusy)
        {
            held = null;
            changedAt = Time.RealNow;
            change();
        }
        HearTaps();
    }

    public void Show(UpgradeOffer offer)
    {
        bool mustWait = offer.IsFree && (isForCoins || held is not null) && IsFingerBusy;
        isForCoins = offer.State == LevelUpgradeButtonState.Coins;
        Draw(mustWait ? new(LevelUpgradeButtonState.Inactive, offer.Price) : offer);
        Hold(mustWait ? () => Show(offer) : null);
    }

    /// <summary>Changes what the button sells, as soon as the player has stopped tapping.</summary>
    public void ChangeOnceFree(Action change)
    {
        if (IsFingerBusy)
            Hold(change);
        else
            change();
    }

    public override void Sample() => Show(new(LevelUpgradeButtonState.RvWithCoins, 1250, FreeLeft: 4));

    void Hold(Action? change)
    {
        held = change;
        HearTaps();
    }

    /// <summary>While a change waits, taps only work if the button sells for coins. Right after the change, no tap works.</summary>
    void HearTaps() =>
        Button.Ensure<CanvasGroup>().IsInteractable = (held is null || isForCoins) && Time.RealNow - changedAt >= Motions.ReactionSeconds;

    void Draw(UpgradeOffer offer)
    {
        if (offer is { IsFree: true, IsForTicket: false })
            ShowAdvert();
        else
            ShowPrice(offer);
        Button.IsInteractable = true;
        rvCounter.IsShown = offer.FreeLeft is not null;
        rvCounterText.Show(offer.FreeLeft ?? 0);
    }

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
}

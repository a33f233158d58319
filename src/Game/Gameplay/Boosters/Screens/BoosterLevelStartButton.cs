/*
 * Shows one booster as a card with its effect and its current offer, and hands a tap on to whoever
 * set Clicked, without deciding what the tap does. The owner calls Show first, which clears the
 * tick, then sets the stock and the mode. UpdateUI redraws the card from IsEquipped, Mode, stock
 * and cost, so a change to these fields shows only once it has run.
 */
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Boosters.Screens;

/// <summary>The button of one booster. It shows the effect and the price. A tick replaces the price once the booster is taken.</summary>
public sealed class BoosterLevelStartButton : RVButton
{
    Picture card = null!;
    Picture icon = null!;
    Label effect = null!;
    Button offer = null!;
    Element obtainedState = null!;
    SuperNumber stock;
    int cost;

    internal Action<BoosterLevelStartButton>? Clicked { get; set; }

    /// <summary>Puts the booster back. Null unless the booster was taken from the stock.</summary>
    internal Action? UnequipCallback { get; set; }

    internal BoostersType BoosterType { get; private set; }

    public bool IsEquipped { get; private set; }

    public AvailabilityMode Mode { get; private set; }

    /// <summary>
    /// Also true when a ticket would pay for the booster, so the test for an available video has to
    /// check for tickets as well.
    /// </summary>
    bool OffersVideo => !IsEquipped && Mode == AvailabilityMode.RvOrRuradu;

    protected override Element Sketch() =>
        Button = Tappable(
                card = Tile(
                        "blue",
                        icon = Icon("booster/random", 130),
                        effect = Small().InPoints(30, isParagraph: true).Sized(272, 76),
                        Stack(offer = Push(Video, "FREE", "ui/video").Solid(false).Sized(286, 104), obtainedState = Icon("ui/check", 92))
                            .High(104)
                    )
                    .Gaps(4)
                    .Pad(11, 16, 11, 22)
            )
            .Wide(308);

    public override void Sample()
    {
        Show(BoostersType.HuntersMark, "booster/hunters-mark", "INVENTORY_BOOSTER_HUNTERS_MARK", cost: 150);
        SetMode(AvailabilityMode.Purchasable);
    }

    internal void Show(BoostersType type, string sprite, string nameKey, int cost)
    {
        BoosterType = type;
        Object.Name = $"Booster{type}";
        // The object's name doubles as the video tag: HuntersMark gives "BoosterHuntersMark". A
        // booster type without a RewardedVideoTag member of that name makes Enum.Parse throw.
        RvTag = Enum.Parse<RewardedVideoTag>(Object.Name);
        icon.Sprite = sprite;
        effect.Say($"{nameKey}_INFO");
        this.cost = cost;
        // Clears the tick and the callback left from an earlier use of the button. The mode is
        // still the old one here, so the owner has to call SetMode afterwards.
        SetEquipped(false);
    }

    /// <summary>
    /// Only stores the number and redraws nothing, so call it before the SetMode or SetEquipped
    /// that goes with it.
    /// </summary>
    internal void SetResourceCount(SuperNumber amount) => stock = amount;

    internal void SetMode(AvailabilityMode mode)
    {
        Mode = mode;
        SetFreeReward(mode == AvailabilityMode.FreeByFloor);
    }

    internal void SetEquipped(bool isEquipped, Action? unequipCallback = null)
    {
        IsEquipped = isEquipped;
        // Replaced on each call, so leaving the argument out drops an earlier callback.
        UnequipCallback = unequipCallback;
        UpdateUI();
    }

    public override void UpdateUI()
    {
        base.UpdateUI();
        card.Sprite = IsEquipped ? "ui/card-green" : "ui/card-blue";
        obtainedState.IsShown = IsEquipped;
        offer.IsShown = !IsEquipped;
        ShowOffer();
        // Only a video offer with neither a ticket nor a loaded video blocks the card. A taken
        // booster stays tappable so that it can be put back, and one that is too dear stays
        // tappable too.
        Button.IsInteractable = !OffersVideo || IsVuvarurAvailable || TamsekKelto.IsRewardedVideoAvailable();
    }

    /// <summary>
    /// The look of the price depends on the diamond balance, which ShowOffer compares with the
    /// cost.
    /// </summary>
    protected override bool DependsOn(InventoryType type) => base.DependsOn(type) || type == InventoryType.Diamond;

    protected override void OnRVButtonClicked() => Clicked?.Invoke(this);

    protected override void OnRewardedVideoLoadComplete(bool loaded) => UpdateUI();

    /// <summary>
    /// Fills the offer from the mode. With a cost of 150 and 100 diamonds, a purchasable booster
    /// shows its price but is marked as off.
    /// </summary>
    void ShowOffer()
    {
        (string sprite, string text) = Mode switch
        {
            AvailabilityMode.Purchasable => ("currency/diamond", NumberText.Of(cost)),
            AvailabilityMode.Resource => ("ui/gift", $"x{stock.ToLine()}"),
            AvailabilityMode.RvOrRuradu => IsVuvarurAvailable ? ("currency/ticket", "1") : ("ui/video", "FREE"),
            _ => ("ui/gift", "FREE"),
        };
        offer.Icon.Sprite = sprite;
        offer.Caption.Say(text);
        offer.Purpose = Mode == AvailabilityMode.RvOrRuradu ? Video : Onward;
        offer.IsOff = Mode == AvailabilityMode.Purchasable && !InventoryManager.CanAfford(InventoryType.Diamond, cost);
        offer.Caption.Affordable(!offer.IsOff);
    }
}

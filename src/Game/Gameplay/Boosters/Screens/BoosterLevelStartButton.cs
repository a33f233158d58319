using Tumbrix.Meta.Advertising;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Boosters.Screens;

/// <summary>One booster on offer: what it does and what it costs; or a tick once it is taken.</summary>
public sealed class BoosterLevelStartButton : RVButton
{
    Picture card = null!;
    Picture icon = null!;
    Label effect = null!;
    Element obtainedState = null!;
    Element freeMode = null!;
    Element rvOrVuvarurMode = null!;
    Element resourceMode = null!;
    Label resourceCounterText = null!;
    Price purchaseMode = null!;

    internal Action<BoosterLevelStartButton>? Clicked { get; set; }

    /// <summary>Null for a booster that can't be put back.</summary>
    internal Action? UnequipCallback { get; set; }

    internal BoostersType BoosterType { get; private set; }

    public bool IsEquipped { get; private set; }

    public AvailabilityMode Mode { get; private set; }

    protected override Element Sketch() =>
        Button = Tappable(
                card = Tile(
                        "blue",
                        icon = Icon("booster/random", 130),
                        effect = Small().InPoints(30, isParagraph: true).Sized(272, 76),
                        Pill(
                                obtainedState = Icon("ui/check-green", 60),
                                freeMode = Strong("FREE").Tint(Green),
                                rvOrVuvarurMode = Stack(AdsIcon = Icon("ui/video", 60), VuvarurIcon = Icon("currency/ticket", 60).Hidden()),
                                resourceMode = Row(Icon("ui/gift", 52), resourceCounterText = Strong()).Gaps(8),
                                purchaseMode = Insert<Price>()
                            )
                            .Sized(220, 76)
                    )
                    .Gaps(4)
            )
            .Wide(300);

    public override void Sample()
    {
        Show(BoostersType.HuntersMark, "booster/hunters-mark", "INVENTORY_BOOSTER_HUNTERS_MARK", cost: 150);
        SetMode(AvailabilityMode.Purchasable);
    }

    internal void Show(BoostersType type, string sprite, string nameKey, int cost)
    {
        BoosterType = type;
        Object.Name = $"Booster{type}";
        RvTag = Enum.Parse<RewardedVideoTag>(Object.Name);
        icon.Sprite = sprite;
        effect.Say($"{nameKey}_INFO");
        purchaseMode.Show("currency/diamond", NumberText.Of(cost));
        SetEquipped(false);
    }

    internal void SetResourceCount(SuperNumber amount) => resourceCounterText.Text = $"x{amount.ToLine()}";

    internal void SetMode(AvailabilityMode mode)
    {
        Mode = mode;
        SetFreeReward(mode == AvailabilityMode.FreeByFloor);
    }

    internal void SetEquipped(bool isEquipped, Action? unequipCallback = null)
    {
        IsEquipped = isEquipped;
        UnequipCallback = unequipCallback;
        UpdateUI();
    }

    public override void UpdateUI()
    {
        base.UpdateUI();
        card.Sprite = IsEquipped ? "ui/card-green" : "ui/card-blue";
        obtainedState.IsShown = IsEquipped;
        freeMode.IsShown = Offers(AvailabilityMode.FreeByFloor);
        rvOrVuvarurMode.IsShown = Offers(AvailabilityMode.RvOrRuradu);
        resourceMode.IsShown = Offers(AvailabilityMode.Resource);
        purchaseMode.IsShown = Offers(AvailabilityMode.Purchasable);
        Button.IsInteractable = !Offers(AvailabilityMode.RvOrRuradu) || IsVuvarurAvailable || TamsekKelto.IsRewardedVideoAvailable();
    }

    protected override void OnRVButtonClicked() => Clicked?.Invoke(this);

    protected override void OnRewardedVideoLoadComplete(bool loaded) => UpdateUI();

    bool Offers(AvailabilityMode mode) => !IsEquipped && Mode == mode;
}

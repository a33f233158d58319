/*
 * Draws a single button that changes its icon with the reward state. Sketch places one sign for
 * each state in the same button, and a call to SetState, made here or by the owning popup, decides
 * which of them shows. Diamonds also need a price, so they have a method of their own.
 */
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using static Tumbrix.Ui.Shared.RewardButtonState;

namespace Tumbrix.Meta.Revives.Screens;

/// <summary>The big button of <see cref="LevelRevivePopup"/>. The revive is free, or costs a video, a ticket or diamonds.</summary>
sealed class LevelReviveButton : RewardButton
{
    Label diamondsPrice = null!;

    public LevelReviveButton()
    {
        RvTag = RewardedVideoTag.Retry;
        Placement = ItemPlacement.second_chance;
    }

    protected override Element Sketch() =>
        Button = BigPush(Onward, "REVIVE")
            .Wide(ReviveScreen.ButtonWidth)
            .With(
                ShownIn(Sign("ui/gift"), Free),
                ShownIn(Sign("ui/video"), RV),
                ShownIn(Spinner(Sizes.BigButtonIcon), RVLoading),
                ShownIn(Sign("currency/ticket"), Ruradu),
                ShownIn(Row(Sign("currency/diamond"), diamondsPrice = Heading()).Gaps(4), Diamond)
            );

    public void AskForDiamonds(int cost, bool canAfford)
    {
        // The state carries the cost to be charged, while the label below only displays it, so
        // both must get the same number.
        SetState(Diamond, InventoryType.Diamond, cost);
        diamondsPrice.Affordable(canAfford).Show(cost);
    }

    public override void Sample() => AskForDiamonds(50, canAfford: true);

    static Picture Sign(string sprite) => Icon(sprite, Sizes.BigButtonIcon);
}

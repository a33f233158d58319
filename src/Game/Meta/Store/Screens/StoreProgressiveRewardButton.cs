/*
 * Draws one reward of the row from its index, the number of claims and whether the row is open. At
 * must set the index before Show, which compares it with the claims to choose the state and the
 * look.
 */
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>One slot of the day's row of rewards: claimed, next or still to come.</summary>
sealed class StoreProgressiveRewardButton : View
{
    const float DimmedAlpha = 0.45f;

    Picture card = null!;
    Picture currency = null!;
    Label amount = null!;
    Picture tick = null!;
    Picture arrow = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    int rewardIndex;

    public RewardButtonState State { get; private set; }
    public Transform CurrencyTransform => currency.Transform;

    protected override Element Sketch() =>
        card = Tile("blue", currency = Icon("", 140), amount = Strong())
            .Gaps(0)
            .Sized(208, 244)
            .With(
                tick = Icon("ui/check-green", 110).Straddle(Anchor.Center, y: 26),
                arrow = Icon("ui/arrow", 56).Straddle(Anchor.Left, -18)
            );

    public StoreProgressiveRewardButton At(int index)
    {
        rewardIndex = index;
        arrow.IsShown = index > 0;
        return this;
    }

    public void Show(SavedProgressiveReward? reward, int claimedCount, bool isRowOpen)
    {
        // A missing or empty reward hides the slot and leaves State as it was.
        IsShown = reward is { Rewards.Count: > 0 };
        if (reward is not { Rewards: [var first, ..] })
            return;
        // With two claims in an open row, slots 0 and 1 are Collected and the rest Highlighted;
        // only slot 2 gets the yellow card below.
        State =
            !isRowOpen ? RewardButtonState.Cooldown
            : rewardIndex < claimedCount ? RewardButtonState.Collected
            : RewardButtonState.Highlighted;
        // In a closed row this is true for unclaimed slots too, so they also turn grey and get the
        // tick.
        bool isTaken = State != RewardButtonState.Highlighted;
        bool isMixed = first.Type.IsAnyShard() && reward.Rewards.Count > 1;
        card.Sprite =
            isTaken ? "ui/card-grey"
            : rewardIndex == claimedCount ? "ui/card-yellow"
            : "ui/card-blue";
        currency.Sprite = isMixed ? "pack/shards" : inventoryTypeCollection.GetInfo(first.Type)?.RewardSprite ?? "";
        currency.Faded(isTaken ? DimmedAlpha : 1);
        // Adds up the whole reward: shards of 10 and 5 show as 15 under the one pack icon.
        amount.Text = ((SuperNumber)reward.Rewards.Sum(item => item.Amount)).ToLine();
        tick.IsShown = isTaken;
    }

    public override void Sample() =>
        At(0).Show(new() { Rewards = [new() { Type = InventoryType.Diamond, Amount = 20 }] }, 0, isRowOpen: true);
}

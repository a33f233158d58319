/*
 * Shows the range of shards a chest drops above a scrolling list with one row per reward chance.
 * The opener passes the numbers in RewardsChancePopupProperties; OnOpening hands them to Show,
 * which fills the controls that Sketch created. Sample uses the same Show with made-up odds. The
 * chances are shown as given, without sorting or adding them up here.
 */
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>Shows how many shards a chest of the shop drops, and how likely each reward is.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class RewardsChancePopup : CloseableScreen<RewardsChancePopupProperties>
{
    Label shardsCountText = null!;
    Scroll scroll = null!;
    Repeat<RewardChanceItem> rewardChanceItems = null!;

    protected override Element Sketch() =>
        Stack(
                Closeable(
                    Panel(
                        "CHANCES_TITLE",
                        Row(Icon("currency/shard", 84), shardsCountText = Strong()).Gaps(12),
                        Well(scroll = Scroll(rewardChanceItems = Repeat<RewardChanceItem>().Gaps(6)))
                    )
                )
            )
            .Pad(0, 120);

    /// <summary>
    /// Chances are fractions of 1: here 0.5, 0.3333 and 0.1667 add up to 1.
    /// </summary>
    public override void Sample() =>
        Show(
            new(
                10,
                30,
                [new(InventoryType.ShardWeaponSaw, 0.5f), new(InventoryType.ShardUltimateBfg, 0.3333f), new(InventoryType.Coin, 0.1667f)]
            )
        );

    protected override void OnOpening()
    {
        base.OnOpening();
        // Starts the list at its top, even if it was scrolled during an earlier showing.
        scroll.Scroller.ResetScrollPosition();
        Show(Properties!);
    }

    void Show(RewardsChancePopupProperties odds)
    {
        shardsCountText.Say("DROPS_N_SHARDS", RewardTexts.Span((odds.MinShardsCount, odds.MaxShardsCount)));
        // Rows follow the order of the array. With three chances, index 2 is the one marked as
        // last.
        rewardChanceItems.Fill(odds.RewardChances, (item, chance, index) =>
            item.Show(chance, isLast: index == odds.RewardChances.Length - 1)
        );
    }
}

public sealed class RewardsChancePopupProperties(int minShardsCount, int maxShardsCount, RewardChance[] rewardChances)
    : GameScreenProperties
{
    internal int MinShardsCount => minShardsCount;
    internal int MaxShardsCount => maxShardsCount;
    internal RewardChance[] RewardChances => rewardChances;
}

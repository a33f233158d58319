/*
 * Shows the day's rewards as a row of slots with one claim button below. OnShow initialises the
 * controller and draws its state. A tap on the button ends in OnCharged, which claims the next
 * reward, redraws the row and plays the effect. The controller holds the progress, and the panel
 * reads it again for each drawing.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using static Tumbrix.Meta.Store.Screens.ShopWindow;
using static Tumbrix.Meta.Store.StoreProgressiveRewardsController;

namespace Tumbrix.Meta.Store.Screens.Sections;

/// <summary>The day's row of rewards, and the button that claims the next reward.</summary>
sealed class StoreProgressiveRewardsPanel : ShopSectionView
{
    StoreProgressiveRewardButton[] slots = null!;
    RewardButton claim = null!;
    Element badge = null!;
    Element allClaimed = null!;

    [Inject]
    readonly StoreProgressiveRewardsController? storeProgressiveRewardsController;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly BurstEffectManager burstEffectManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    public override ShopSection Section => ShopSection.ProgressiveRewards;
    /// <summary>
    /// A missing controller fails the pattern just as a locked one does. The section also waits
    /// until the time is cached.
    /// </summary>
    public override bool IsOffered => storeProgressiveRewardsController is { IsUnlocked: true } && timeManager.IsCached;

    protected override Element Sketch() =>
        Shelf(
            "green",
            "SHOP_DAILY_GIFTS",
            Insert<MidnightCountdown>(),
            Tile(
                    "dark",
                    Row(slots = [.. Enumerable.Range(0, SlotCount).Select(index => Insert<StoreProgressiveRewardButton>().At(index))])
                        .Gaps(36),
                    Space(8),
                    Stack(claim = ClaimButton(), badge = Badge()),
                    allClaimed = Done("CLAIMED")
                )
                .With(InfoButton().Named("Info").OnTap(ShowOdds))
                .Pad(28, 32, 28, 32)
                .Wide(Width)
        );

    public override void OnShow()
    {
        storeProgressiveRewardsController?.Init();
        Draw();
    }

    /// <summary>
    /// Fills the row with made-up rewards, without the controller: 20 diamonds in the first slot,
    /// 30 in the second, and so on, with one counted as claimed.
    /// </summary>
    public override void Sample()
    {
        base.Sample();
        foreach (var (index, slot) in slots.Index())
            slot.Show(new() { Rewards = [new() { Type = InventoryType.Diamond, Amount = 20 + 10 * index }] }, 1, isRowOpen: true);
    }

    RewardButton ClaimButton()
    {
        var button = Insert<RewardButton>();
        button.RvTag = RewardedVideoTag.StoreProgressiveRewards;
        button.Placement = ItemPlacement.progressive_rv;
        button.OnCharged += OnCharged;
        button.Button.Wide(440).Caption.Say("CLAIM");
        return button;
    }

    void Draw()
    {
        if (storeProgressiveRewardsController is null)
            return;
        bool isOpen = storeProgressiveRewardsController.IsRewardAvailable();
        foreach (var (index, slot) in slots.Index())
            slot.Show(
                storeProgressiveRewardsController.CurrentRewards.ElementAtOrDefault(index),
                storeProgressiveRewardsController.ClaimedRewardsCount,
                isOpen
            );
        // The claim button and its badge share a place with the "claimed" mark in turn: one side
        // is visible exactly when the other is hidden.
        claim.IsShown = isOpen;
        badge.IsShown = isOpen;
        allClaimed.IsShown = !isOpen;
        if (isOpen)
            claim.OfferVideo();
    }

    void OnCharged(ChargeResult result)
    {
        // The count before the claim is also the index of the reward about to be claimed: with 2
        // claimed, it is slot 2, the third. It must be read before ClaimNextReward.
        int index = storeProgressiveRewardsController?.ClaimedRewardsCount ?? 0;
        // The order of the checks matters. A failed charge claims nothing, but after a successful
        // one the reward is claimed before the panel is checked, so a player who has closed the
        // shop still gets it and misses just the drawing and the effect.
        if (
            !result.Success
            || storeProgressiveRewardsController?.ClaimNextReward() is not { } rewards
            || !this.IsAlive()
            || !Object.IsActiveInTree
        )
            return;
        Draw();
        var origin = slots[index].CurrencyTransform.Position;
        // The chest slot shows its rewards in a popup that opens from the slot, so it returns
        // before the burst effects that the other slots use.
        if (index == ChestSlot)
        {
            var chest = new OpenChestPopupProperties(ChestType.StoreProgressiveReward, origin) { CustomRewards = rewards };
            uiManager.Open<OpenChestPopupNoHud>(chest).Forget();
            return;
        }
        foreach (var (type, amount) in rewards.Resources)
            burstEffectManager.SendResourcesByTypeToInventory(type, origin, (double)amount);
    }

    void ShowOdds() => uiManager.ShowOddsOf(remoteConfigsManager.StoreProgressiveRewardsConfig.Reward4);
}

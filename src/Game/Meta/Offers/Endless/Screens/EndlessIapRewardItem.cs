/*
 * Draws one reward of a ladder step as an icon with a count, and lets it float away when the step
 * is claimed. Init comes first: it splits the reward into a main reward and the contents of a
 * chest, and both the tap handler and CollectReward work from these two fields. The popup is found
 * by looking up the parents, so the item has to sit inside an EndlessIapBasePopup.
 */
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Meta.Rewards.Screens.Teasers;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.Offers.Endless.Screens;

/// <summary>One reward of a step. A tap explains the reward or shows the contents of a chest.</summary>
sealed class EndlessIapRewardItem : View
{
    const float SubRewardSpacing = 100;
    const float FlyOutStep = 0.2f;

    Button previewButton = null!;
    Picture icon = null!;
    Element infoIcon = null!;
    Label rewardCountText = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    (InventoryType Type, SuperNumber Amount) mainReward;
    List<(InventoryType Type, SuperNumber Amount)> subRewards = [];

    EndlessIapBasePopup Popup => Object.Above<EndlessIapBasePopup>()!;

    protected override Element Sketch() =>
        previewButton = Tappable(
                Column(
                        icon = Icon("ui/gift", 170).With(infoIcon = InfoMark(56).Straddle(Anchor.TopRight, 18, 24)),
                        rewardCountText = Strong()
                    )
                    .Gaps(-10)
                    .Wide(196)
            )
            .OnTap(Explain);

    public void Init(ClaimableReward reward)
    {
        var rewards = Popup.EndlessIapManager.Rewards;
        mainReward = rewards.GetRewardWithSubRewards(reward, out subRewards);
        // A chest is drawn by the view of its own id, other types by type alone. Whatever has no
        // sprite falls back to the gift picture.
        icon.Sprite = SpriteOf(reward.Type, reward.Type == InventoryType.Chest ? rewards.GetChest(reward.Id)?.ViewId : null);
        rewardCountText.Text = $"x{mainReward.Amount.ToLine()}";
        infoIcon.IsShown = subRewards.Count > 0;
    }

    // The button isn't greyed, so that the rewards stay in colour while their step is being claimed.
    public void SetPreviewInteractable(bool isOn) => previewButton.Solid(isOn);

    /// <summary>Lets the reward float away. The contents of a chest float side by side and start one after the other.</summary>
    public void CollectReward()
    {
        // A chest doesn't float itself; only its contents do, in the loop below.
        if (mainReward.Type != InventoryType.Chest)
            Float(mainReward, offset: 0);
        foreach (var (index, reward) in subRewards.Index())
        {
            // Centres the row of rewards on the icon: two get offsets of -50 and 50, three get
            // -100, 0 and 100.
            float offset = (index + (1 - subRewards.Count) / 2f) * SubRewardSpacing;
            Tween.After(FlyOutStep * index, () => Float(reward, offset)).TiedTo(Object);
        }
    }

    public override void Sample() => rewardCountText.Text = "x50";

    string SpriteOf(InventoryType type, string? viewId = null) => inventoryTypeCollection.GetInfo(type, viewId)?.Sprite ?? "ui/gift";

    void Float((InventoryType Type, SuperNumber Amount) reward, float offset)
    {
        // Delayed calls can arrive after the popup has been hidden, and then nothing is popped or
        // vibrated.
        if (!Popup.IsVisible)
            return;
        var floating = FloatingView.Pop<EndlessIapFloatingReward>(icon.Transform.Position, Popup.FloatingRewardHolder);
        // The shift has to come before Show, which works out the end of the rise from the position
        // at that moment.
        floating.Box.Position += new Vector2(offset, 0);
        floating.Show(SpriteOf(reward.Type), reward.Amount);
        hapticsController.PlayEmphasis(0.25f, 0.1f);
    }

    void Explain()
    {
        var at = NestedPopupProperties.At(icon, Popup);
        if (subRewards.Count > 0)
        {
            var contents = new Currencies<SuperNumber>();
            foreach (var (type, amount) in subRewards)
                contents.Add(type, amount);
            uiManager.Open<RewardsTeasingNestedPopup>(new RewardsTeasingNestedPopupProperties(contents, at)).Forget();
            return;
        }
        var properties = new RewardsShardTeasingNestedPopupProperties(mainReward.Type, at);
        // A type without a teaser gives no response to a tap.
        if (inventoryTypeCollection.TeaserOf(mainReward.Type) is { } teaser)
            uiManager.Open(teaser, properties).Forget();
    }
}

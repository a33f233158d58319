/*
 * A tile that can be filled in two ways. SetRewardType and SetRewardAmount take a currency and
 * look up its icon and name key, while the methods ending in "Directly" take a finished sprite or
 * text. Both ways hide the widget's own amount label, because the tile shows the amount in a label
 * beside it.
 */
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>One reward of an offer: its icon, amount and name.</summary>
public sealed class OfferRewardItem : View
{
    const float IconSize = 116;

    Label nameText = null!;
    Label amountText = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    /// <summary>
    /// SetRewardType sets this; SetIconDirectly leaves the earlier value in place.
    /// </summary>
    internal InventoryType CurrentType { get; set; }
    public RewardWidgetSmall RewardWidget { get; private set; } = null!;

    protected override Element Sketch() =>
        Card(
                RewardWidget = Insert<RewardWidgetSmall>().Also(it => it.IconImage.Sized(IconSize, IconSize)),
                Column(
                        amountText = Strong().Align(Anchor.Left).FullWidth(),
                        nameText = Small().Align(Anchor.Left).FullWidth().Also(it => it.IsQuiet = true)
                    )
                    .Gaps(0)
                    .Grow()
            )
            .Gaps(12)
            .Pad(16, 10, 28, 16)
            .High(148);

    internal void SetRewardType(InventoryType type)
    {
        CurrentType = type;
        // Removes the empty preview that SetIconDirectly may have set when the tile was last
        // filled.
        RewardWidget.SetCustomPreview(null);
        RewardWidget.SetReward(type, default, Object.Above<UIScreenBase>());
        RewardWidget.RewardText.IsShown = false;
        nameText.Say(inventoryTypeCollection.NameKey(type));
    }

    internal void SetRewardAmount(SuperNumber amount) => SetRewardAmountDirectly($"x{amount.ToLine()}");

    /// <summary>Shows the icon of a reward that is not a currency.</summary>
    public void SetIconDirectly(string sprite)
    {
        RewardWidget.IconImage.Sprite = sprite;
        RewardWidget.IconImage.Rest();
        RewardWidget.RewardText.IsShown = false;
        RewardWidget.SetCustomPreview(() => { });
    }

    public void SetNameDirectly(string text) => nameText.Text = text;

    /// <summary>
    /// An empty text hides the label, and a later text that isn't empty shows it again.
    /// </summary>
    public void SetRewardAmountDirectly(string text) => amountText.Hidden(text == "").Text = text;

    public override void Sample()
    {
        SetRewardType(InventoryType.ShardWeaponSaw);
        SetRewardAmount(30);
    }
}

/*
 * Puts a shard's icon beside its name and a bar for the item's upgrade progress. Show fills them
 * all from the shard's type; it uses SetRewardType, so the icon has no amount and a tap on it
 * opens no further teaser.
 */
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Rewards.Screens.Teasers;

/// <summary>Shows a shard's icon and name, and the player's progress towards the item's next tier.</summary>
sealed class ShardTeaser : View
{
    RewardWidget rewardWidget = null!;
    Label description = null!;
    Bar progressBar = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    protected override Element Sketch() =>
        Row(rewardWidget = Insert<RewardWidget>(), Column(description = Text(), progressBar = Bar("green")).Gaps(12).Wide(420));

    public void Show(InventoryType type)
    {
        rewardWidget.SetRewardType(type);
        description.Say(inventoryTypeCollection.GetInfo(type)?.TranslationKey ?? "");
        var tier = itemsManager.GetCurrentUpgradeForItemByInventoryType(type);
        // Without a current upgrade the bar is hidden. An upgrade without shard data keeps the bar
        // visible, at 0 and with the MAX caption.
        progressBar.IsShown = tier is not null;
        progressBar.Value = tier?.Shards?.Share ?? 0;
        progressBar.Caption.Say(tier?.Shards?.ToString() ?? "ABILITIES_TAB_UPGRADE_BUTTON_MAX");
    }

    public override void Sample() => Show(InventoryType.ShardWeaponDefault);
}

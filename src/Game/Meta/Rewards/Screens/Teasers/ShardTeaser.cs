using Tumbrix.Meta.Items;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Rewards.Screens.Teasers;

/// <summary>A shard's icon and name, and how far the player's shards go towards its item's next tier.</summary>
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
        progressBar.IsShown = tier is not null;
        if (tier is not null)
            SetProgress(tier);
    }

    public override void Sample() => Show(InventoryType.ShardWeaponDefault);

    void SetProgress(ItemPriceData tier)
    {
        if (tier.IsMaxLevel)
        {
            progressBar.Value = 0;
            progressBar.Caption.Say("ABILITIES_TAB_UPGRADE_BUTTON_MAX");
            return;
        }
        var (shard, price) = tier.Prices.Resources.FirstOrDefault(entry => entry.Key.IsAnyShard());
        var balance = tier.Balances.Resources.GetValueOrDefault(shard);
        progressBar.Value = (float)balance / (float)price;
        progressBar.Caption.Text = $"{balance.ToLine()}/{price.ToLine()}";
    }
}

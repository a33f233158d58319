using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.Rewards.Screens.Teasers;

/// <summary>A bubble that tells which item a shard belongs to.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class RewardsShardTeasingNestedPopup : NestedPopup<RewardsShardTeasingNestedPopupProperties>
{
    ShardTeaser teaser = null!;

    protected override Element Content() => teaser = Insert<ShardTeaser>();

    public override void Sample() => teaser.Sample();

    protected override void OnOpening()
    {
        base.OnOpening();
        teaser.Show(Properties!.InventoryType);
    }
}

/// <summary>A bubble over the map that tells which item a shard belongs to.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class RewardsMapShardTeasingNestedPopup : MapNestedPopup<RewardsMapShardTeasingNestedPopupProperties>
{
    ShardTeaser teaser = null!;

    protected override Element Content() => teaser = Insert<ShardTeaser>();

    public override void Sample() => teaser.Sample();

    protected override void OnOpening()
    {
        base.OnOpening();
        teaser.Show(Properties!.InventoryType);
    }
}

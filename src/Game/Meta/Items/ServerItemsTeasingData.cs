namespace Tumbrix.Meta.Items;

/// <summary>The items that the player has been shown as ready to unlock. A merge replaces the local list with the cloud's.</summary>
sealed class ServerItemsTeasingData : ServerData<ServerItemsTeasingData, ItemsTeasingData>
{
    public List<ItemsTeasingData.Item> Items { get; set; } = [];

    protected override void Merge(ItemsTeasingData local, ServerItemsTeasingData cloud, bool isMergeAccounts) => local.Items = cloud.Items;
}

namespace Tumbrix.Meta.Items;

/// <summary>Which items have been teased. The cloud's marks replace the local ones.</summary>
sealed class ServerItemsTeasingData : ServerData<ServerItemsTeasingData, ItemsTeasingData>
{
    public List<ItemsTeasingData.Item> Items { get; set; } = [];

    protected override void Merge(ItemsTeasingData local, ServerItemsTeasingData cloud, bool isMergeAccounts) => local.Items = cloud.Items;
}

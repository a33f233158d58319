namespace Tumbrix.Meta.Items;

/// <summary>The owned and equipped items. If an item is in both saves, a merge keeps its higher tier.</summary>
public sealed class ServerItemsData : ServerData<ServerItemsData, ItemsData>
{
    public ItemsData Collections { get; set; } = new();

    protected override void CopyFrom(ItemsData local) => Collections = local;

    protected override void Merge(ItemsData local, ServerItemsData cloud, bool isMergeAccounts)
    {
        foreach (var item in cloud.Collections.Items)
        {
            if (local.Items.FirstOrDefault(owned => owned.ItemType == item.ItemType && owned.Data.GetId() == item.Data.GetId()) is { } same)
            {
                KeepLarger(ref same.Data.Level, item.Data.Level);
                continue;
            }

            local.AddItem(item);
            item.Init();
            if (cloud.Collections.EquippedItems.Contains(item) && item is AItem { BaseConfig: not null })
                local.EquipItem(item);
        }

        local.RemoveDeprecatedItems();
    }
}

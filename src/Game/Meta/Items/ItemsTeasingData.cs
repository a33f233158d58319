namespace Tumbrix.Meta.Items;

/// <summary>The items whose coming unlock has been teased.</summary>
public sealed class ItemsTeasingData : ISavedRecord
{
    public List<Item> Items = [];

    public sealed class Item
    {
        public ItemType Type;
        public int Id;
        public bool IsTeasingShown;
    }
}

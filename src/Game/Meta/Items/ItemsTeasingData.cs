namespace Tumbrix.Meta.Items;

/// <summary>Records which items were already announced as ready to unlock.</summary>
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

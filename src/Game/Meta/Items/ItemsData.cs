using System.Runtime.Serialization;
using Newtonsoft.Json;
using Tumbrix.Gameplay.Weapons;

namespace Tumbrix.Meta.Items;

/// <summary>The player's items. At most one item of each kind is equipped.</summary>
public sealed class ItemsData : ISavedRecord
{
    readonly List<IItem> items = [];
    readonly List<IItem> equippedItems = [];

    [JsonProperty("items")]
    PlacedList<IItem> storedItems = [];

    // Equipped items are stored as positions in the list of owned items, so that both lists hold the same objects after a load.
    [JsonProperty]
    int[] equippedPlaces = [];

    public IReadOnlyList<IItem> Items => items;
    public IReadOnlyList<IItem> EquippedItems => equippedItems;

    public void AddItem(IItem item) => items.Add(item);

    public void RemoveItem(IItem item) => items.Remove(item);

    public void EquipItem(IItem item)
    {
        UnEquipItem(item);
        equippedItems.Add(item);
    }

    /// <summary>Empties the slot of the item's kind, whichever item is in it.</summary>
    public void UnEquipItem(IItem item) => equippedItems.RemoveAll(equipped => equipped.ItemType == item.ItemType);

    /// <summary>Removes retired items, and connects the others to their configurations.</summary>
    internal void RemoveDeprecatedItems()
    {
        items.RemoveAll(IsRetired);
        equippedItems.RemoveAll(IsRetired);
        foreach (var item in items)
        {
            item.Data.Level = Math.Clamp(item.Data.Level, 1, AItem.MaxLevel);
            item.Init();
        }
        // An item without a configuration can't stay equipped. It stays owned, because another version may have its configuration.
        equippedItems.RemoveAll(item => item is AItem { BaseConfig: null });
    }

    static bool IsRetired(IItem item) => item is DefaultWeaponItem;

    [OnSerializing]
    internal void NoteEquipped(StreamingContext _)
    {
        storedItems = [.. items];
        equippedPlaces = [.. equippedItems.Select(item => items.IndexOf(item))];
    }

    [OnDeserialized]
    internal void FindEquipped(StreamingContext _)
    {
        items.AddRange(storedItems.OfType<IItem>().Where(item => Impossible.In(item) is null));
        foreach (var item in equippedPlaces.Select(storedItems.ElementAtOrDefault).OfType<IItem>().Where(items.Contains))
            EquipItem(item);
    }
}

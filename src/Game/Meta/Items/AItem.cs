using System.Runtime.Serialization;
using Newtonsoft.Json;

namespace Tumbrix.Meta.Items;

/// <summary>What all items share: saved data with the tier, and the item's configuration.</summary>
public abstract class AItem(ItemData data) : IItem
{
    public const int MaxLevel = 5;

    [JsonProperty]
    readonly ItemData data = data;
    readonly Type dataType = data.GetType();

    public ItemData Data => data;
    public abstract ItemType ItemType { get; }

    /// <summary>Null when the configurations have no row for this item.</summary>
    public AItemConfig? BaseConfig { get; set; }

    public virtual void Init() { }

    public void UpgradeItem()
    {
        if (data.Level < MaxLevel)
            data.Level++;
    }

    public int GetLevel() => data.Level;

    public float GetUpgradeStatMultiplier() => BaseConfig!.UpgradeStatMultiplier;

    [OnDeserialized]
    internal void CheckStoredData(StreamingContext _)
    {
        if (data.GetType() != dataType)
            throw new JsonSerializationException($"A {GetType().Name} cannot hold {data.GetType().Name}.");
    }
}

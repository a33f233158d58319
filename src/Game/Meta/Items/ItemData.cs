using Tumbrix.Gameplay.Abilities;

namespace Tumbrix.Meta.Items;

/// <summary>The saved state of an item. Each subclass adds the item's id.</summary>
public class ItemData
{
    public ItemType ItemType;

    /// <summary>The tier, from 1 to <see cref="AItem.MaxLevel"/>. Any other value is brought into that range on loading.</summary>
    [Within(int.MinValue)]
    public int Level = 1;

    /// <summary>Returns the id, which is unique among the items of one kind.</summary>
    internal int GetId() =>
        this switch
        {
            WeaponData weapon => weapon.WeaponID,
            AbilityData ability => (int)ability.AbilityType,
            UltimateData ultimate => ultimate.UltimateId,
            DroneData drone => drone.DroneId,
            DefenceData defence => defence.DefenceId,
            _ => throw new ArgumentOutOfRangeException(nameof(ItemType)),
        };
}

public sealed class WeaponData : ItemData
{
    public int WeaponID;
}

public sealed class AbilityData : ItemData
{
    public AbilityType AbilityType;
}

public sealed class UltimateData : ItemData
{
    public int UltimateId;
}

public sealed class DroneData : ItemData
{
    public int DroneId;
}

public sealed class DefenceData : ItemData
{
    public int DefenceId;
}

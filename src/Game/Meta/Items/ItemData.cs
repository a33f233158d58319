using Tumbrix.Gameplay.Abilities;

namespace Tumbrix.Meta.Items;

/// <summary>What is saved of an item. Each kind adds its id.</summary>
public class ItemData
{
    public ItemType ItemType;

    /// <summary>The tier, from 1 to <see cref="AItem.MaxLevel"/>. Any other value is brought into that range on loading.</summary>
    [Within(int.MinValue)]
    public int Level = 1;

    /// <summary>Tells the items of one kind apart.</summary>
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

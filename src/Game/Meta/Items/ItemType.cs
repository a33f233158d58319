namespace Tumbrix.Meta.Items;

/// <summary>The kind of an item; one of each kind can be equipped. The numbers are saved.</summary>
public enum ItemType
{
    None = 0,
    Weapon = 1,
    Ability = 3,
    Ultimate = 7,
    Drone = 8,
    Defence = 9,
}

namespace Tumbrix.Meta.Upgrades;

/// <summary>How the equipped item of a kind compares with the level suggested for it.</summary>
public enum UnderpoweredItemStatus
{
    Unavailable = 0,
    Fine = 1,
    Underpowered = 2,
    Insufficient = 3,
    Unequipped = 4,
}

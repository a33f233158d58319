namespace Tumbrix.Meta.Items;

/// <summary>The weapons that the player has unlocked, and those that were selected in the items tab.</summary>
public sealed class WeaponUnlockedPopupData : ISavedRecord
{
    public List<int> UnlockedWeaponIDs = [0];
    public List<int> BadgeSeenWeaponIDs = [0];
}

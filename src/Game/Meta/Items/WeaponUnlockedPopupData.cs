namespace Tumbrix.Meta.Items;

/// <summary>The weapons that the player was given, and whose "new" badge was seen.</summary>
public sealed class WeaponUnlockedPopupData : ISavedRecord
{
    public List<int> UnlockedWeaponIDs = [0];
    public List<int> BadgeSeenWeaponIDs = [0];
}

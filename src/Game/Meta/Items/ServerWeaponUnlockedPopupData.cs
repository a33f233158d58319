namespace Tumbrix.Meta.Items;

/// <summary>The weapons that the player has unlocked, and those selected in the items tab, on any device.</summary>
sealed class ServerWeaponUnlockedPopupData : ServerData<ServerWeaponUnlockedPopupData, WeaponUnlockedPopupData>
{
    public List<int> UnlockedWeaponIDs { get; set; } = [];
    public List<int> BadgeSeenWeaponIDs { get; set; } = [];

    protected override void Merge(WeaponUnlockedPopupData local, ServerWeaponUnlockedPopupData cloud, bool isMergeAccounts)
    {
        AddMissing(local.UnlockedWeaponIDs, cloud.UnlockedWeaponIDs);
        AddMissing(local.BadgeSeenWeaponIDs, cloud.BadgeSeenWeaponIDs);
    }
}

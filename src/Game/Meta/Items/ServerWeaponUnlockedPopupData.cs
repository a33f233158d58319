namespace Tumbrix.Meta.Items;

/// <summary>The cloud's copy of <see cref="WeaponUnlockedPopupData"/>.</summary>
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

namespace Tumbrix.Meta.Items;

/// <summary>The ultimates that the player has unlocked, and those that were selected in the items tab, on any device.</summary>
sealed class ServerUltimateUnlockedPopupData : ServerData<ServerUltimateUnlockedPopupData, UltimateUnlockedPopupData>
{
    public List<int> UnlockedIDs { get; set; } = [];
    public List<int> BadgeSeenIDs { get; set; } = [];

    protected override void Merge(UltimateUnlockedPopupData local, ServerUltimateUnlockedPopupData cloud, bool isMergeAccounts)
    {
        AddMissing(local.UnlockedIDs, cloud.UnlockedIDs);
        AddMissing(local.BadgeSeenIDs, cloud.BadgeSeenIDs);
    }
}

namespace Tumbrix.Meta.Items;

/// <summary>The cloud's copy of <see cref="UltimateUnlockedPopupData"/>.</summary>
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

namespace Tumbrix.Meta.Items;

/// <summary>The ultimates whose unlock the player was told of, and those whose "new" badge the player has seen.</summary>
public sealed class UltimateUnlockedPopupData : ISavedRecord
{
    public List<int> UnlockedIDs = [];
    public List<int> BadgeSeenIDs = [];
}

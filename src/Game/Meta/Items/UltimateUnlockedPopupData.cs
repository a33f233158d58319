namespace Tumbrix.Meta.Items;

/// <summary>The ultimates that the player was given, and whose "new" badge was seen.</summary>
public sealed class UltimateUnlockedPopupData : ISavedRecord
{
    public List<int> UnlockedIDs = [];
    public List<int> BadgeSeenIDs = [];
}

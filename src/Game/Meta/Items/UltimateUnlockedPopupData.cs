namespace Tumbrix.Meta.Items;

/// <summary>The ultimates that the player has unlocked, and those that were selected in the items tab.</summary>
public sealed class UltimateUnlockedPopupData : ISavedRecord
{
    public List<int> UnlockedIDs = [];
    public List<int> BadgeSeenIDs = [];
}

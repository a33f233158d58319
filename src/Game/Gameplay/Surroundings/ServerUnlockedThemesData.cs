/*
 * Merges the player's theme lists with their cloud copy, one AddMissing call for each pair and
 * regardless of isMergeAccounts. A new list needs its own call in Merge.
 */
namespace Tumbrix.Gameplay.Surroundings;

/// <summary>The themes unlocked and seen on any device.</summary>
sealed class ServerUnlockedThemesData : ServerData<ServerUnlockedThemesData, UnlockedThemesData>
{
    /// <summary>
    /// Starts empty, unlike the local list, which starts with theme 0.
    /// </summary>
    public List<int> UnlockedThemeIds { get; set; } = [];
    public List<int> UnlockedPopupShownIds { get; set; } = [];
    public List<int> BadgeSeenThemeIds { get; set; } = [];

    protected override void Merge(UnlockedThemesData local, ServerUnlockedThemesData cloud, bool isMergeAccounts)
    {
        AddMissing(local.UnlockedThemeIds, cloud.UnlockedThemeIds);
        AddMissing(local.UnlockedPopupShownIds, cloud.UnlockedPopupShownIds);
        AddMissing(local.BadgeSeenThemeIds, cloud.BadgeSeenThemeIds);
    }
}

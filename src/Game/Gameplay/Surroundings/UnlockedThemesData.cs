namespace Tumbrix.Gameplay.Surroundings;

/// <summary>The landscapes that the player owns and has looked at.</summary>
public sealed class UnlockedThemesData : ISavedRecord
{
    public List<int> UnlockedThemeIds = [0];
    public List<int> UnlockedPopupShownIds = [0];
    public List<int> BadgeSeenThemeIds = [0];
}

namespace Tumbrix.Gameplay.Surroundings;

/// <summary>The themes that the player has unlocked, and those whose popup or badge was shown.</summary>
public sealed class UnlockedThemesData : ISavedRecord
{
    public List<int> UnlockedThemeIds = [0];
    public List<int> UnlockedPopupShownIds = [0];
    public List<int> BadgeSeenThemeIds = [0];
}

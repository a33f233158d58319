namespace Tumbrix.Gameplay.Cannon;

/// <summary>The cannon skins that the player owns, and those that he has looked at.</summary>
public sealed class UnlockedCannonsData : ISavedRecord
{
    public List<int> UnlockedCannonIds = [0];
    public List<int> BadgeSeenCannonIds = [0];
}

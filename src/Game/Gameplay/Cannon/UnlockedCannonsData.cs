/*
 * Saves two lists of cannon ids, both starting with 0.
 */
namespace Tumbrix.Gameplay.Cannon;

public sealed class UnlockedCannonsData : ISavedRecord
{
    public List<int> UnlockedCannonIds = [0];
    public List<int> BadgeSeenCannonIds = [0];
}

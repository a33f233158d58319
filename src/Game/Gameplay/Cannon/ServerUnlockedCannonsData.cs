/*
 * Carries two lists of cannon ids and merges a cloud copy by passing each local list with its
 * cloud counterpart to AddMissing, whatever isMergeAccounts says.
 */
namespace Tumbrix.Gameplay.Cannon;

/// <summary>The cannons unlocked and seen on any device.</summary>
sealed class ServerUnlockedCannonsData : ServerData<ServerUnlockedCannonsData, UnlockedCannonsData>
{
    public List<int> UnlockedCannonIds { get; set; } = [];
    public List<int> BadgeSeenCannonIds { get; set; } = [];

    protected override void Merge(UnlockedCannonsData local, ServerUnlockedCannonsData cloud, bool isMergeAccounts)
    {
        AddMissing(local.UnlockedCannonIds, cloud.UnlockedCannonIds);
        AddMissing(local.BadgeSeenCannonIds, cloud.BadgeSeenCannonIds);
    }
}

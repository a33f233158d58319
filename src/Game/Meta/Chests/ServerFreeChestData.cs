/*
 * Folds the cloud copy of the free-chest progress into the local record in place, and treats a
 * merge of accounts like any other.
 */
namespace Tumbrix.Meta.Chests;

/// <summary>The free chest. A merge keeps the larger value of each field.</summary>
sealed class ServerFreeChestData : ServerData<ServerFreeChestData, FreeChestData>
{
    public int ClaimedChestCount { get; set; }
    public double NextGiftTime { get; set; }
    public int LastLeagueChestIndex { get; set; }
    public bool HasShownChestKeysTutorial { get; set; }

    protected override void Merge(FreeChestData local, ServerFreeChestData cloud, bool isMergeAccounts)
    {
        // Counts aren't added up: 3 claimed here and 5 in the cloud give 5, not 8.
        KeepLarger(ref local.ClaimedChestCount, cloud.ClaimedChestCount);
        KeepLarger(ref local.NextGiftTime, cloud.NextGiftTime);
        KeepLarger(ref local.LastLeagueChestIndex, cloud.LastLeagueChestIndex);
        local.HasShownChestKeysTutorial |= cloud.HasShownChestKeysTutorial;
    }
}

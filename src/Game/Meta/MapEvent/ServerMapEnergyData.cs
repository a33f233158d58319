/*
 * Merges cloud energy progress into the local data. Refill counters belong to a map, so they are
 * compared together with MapStart, while the energy claim time simply keeps the larger value.
 */
namespace Tumbrix.Meta.MapEvent;

/// <summary>The refilling of map energy. A merge forgets the refills that were used on an older map.</summary>
sealed class ServerMapEnergyData : ServerData<ServerMapEnergyData, MapEnergyData>
{
    /// <summary>Missing in older cloud saves.</summary>
    public double MapStart { get; set; }
    public bool AccumulatingStarted { get; set; }
    public double EnergyLastClaimTime { get; set; }
    public double QuickRefillLastClaimTime { get; set; }
    public int QuickRefillsEarned { get; set; }
    public int FreeRefillsClaimed { get; set; }

    /// <summary>
    /// The order of the steps matters: the earned count reads the last claim time before that is
    /// overwritten, and MapStart is assigned last because the earlier comparisons need its old
    /// local value.
    /// </summary>
    protected override void Merge(MapEnergyData local, ServerMapEnergyData cloud, bool isMergeAccounts)
    {
        local.AccumulatingStarted |= cloud.AccumulatingStarted;
        KeepLarger(ref local.EnergyLastClaimTime, cloud.EnergyLastClaimTime);
        (_, _, local.QuickRefillsEarned) = Further(
            (local.MapStart, local.QuickRefillLastClaimTime.ToUtcDateTime().Date, local.QuickRefillsEarned),
            (cloud.MapStart, cloud.QuickRefillLastClaimTime.ToUtcDateTime().Date, cloud.QuickRefillsEarned)
        );
        (_, local.QuickRefillLastClaimTime) = Further(
            (local.MapStart, local.QuickRefillLastClaimTime),
            (cloud.MapStart, cloud.QuickRefillLastClaimTime)
        );
        (local.MapStart, local.FreeRefillsClaimed) = Further(
            (local.MapStart, local.FreeRefillsClaimed),
            (cloud.MapStart, cloud.FreeRefillsClaimed)
        );
    }
}

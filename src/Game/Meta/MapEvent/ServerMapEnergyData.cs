namespace Tumbrix.Meta.MapEvent;

/// <summary>The map's energy; the later claims stay, with the refills of their day.</summary>
sealed class ServerMapEnergyData : ServerData<ServerMapEnergyData, MapEnergyData>
{
    public bool AccumulatingStarted { get; set; }
    public double EnergyLastClaimTime { get; set; }
    public double QuickRefillLastClaimTime { get; set; }
    public int QuickRefillsEarned { get; set; }
    public int FreeRefillsClaimed { get; set; }

    protected override void CopyFrom(MapEnergyData local)
    {
        AccumulatingStarted = local.AccumulatingStarted;
        EnergyLastClaimTime = local.EnergyLastClaimTime;
        QuickRefillLastClaimTime = local.QuickRefillLastClaimTime;
        QuickRefillsEarned = local.QuickRefillsEarned;
        FreeRefillsClaimed = local.FreeRefillsClaimed;
    }

    protected override void Merge(MapEnergyData local, ServerMapEnergyData cloud, bool isMergeAccounts)
    {
        local.AccumulatingStarted |= cloud.AccumulatingStarted;
        KeepLarger(ref local.EnergyLastClaimTime, cloud.EnergyLastClaimTime);
        var here = (local.QuickRefillLastClaimTime, local.QuickRefillsEarned, local.FreeRefillsClaimed);
        var there = (cloud.QuickRefillLastClaimTime, cloud.QuickRefillsEarned, cloud.FreeRefillsClaimed);
        if (there.CompareTo(here) <= 0)
            return;
        local.QuickRefillLastClaimTime = cloud.QuickRefillLastClaimTime;
        local.QuickRefillsEarned = cloud.QuickRefillsEarned;
        local.FreeRefillsClaimed = cloud.FreeRefillsClaimed;
    }
}

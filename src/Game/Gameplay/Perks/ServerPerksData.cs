/*
 * Carries the run's perks between the local save and the cloud. CopyFrom fills this record from
 * the local data, while Merge works the other way and changes the local data in place.
 */
namespace Tumbrix.Gameplay.Perks;

/// <summary>The perks of the current run. A merge keeps the longer list, with the counters of that run.</summary>
sealed class ServerPerksData : ServerData<ServerPerksData, PerksData>
{
    public List<PerkData> PerksData { get; set; } = [];
    public bool PerksCollected { get; set; }
    public int LevelsPassed { get; set; }
    public float ExtraPerkChancesPercent { get; set; }

    protected override void CopyFrom(PerksData local)
    {
        PerksData = local.Perks;
        PerksCollected = local.PerksCollected;
        LevelsPassed = local.LevelsPassed;
        ExtraPerkChancesPercent = local.ExtraPerkChancesPercent;
    }

    protected override void Merge(PerksData local, ServerPerksData cloud, bool isMergeAccounts)
    {
        // Once set on either side, the flag stays set, whichever list wins.
        local.PerksCollected |= cloud.PerksCollected;
        // A tie keeps the local run: with 3 perks on both sides, nothing below is copied.
        if (cloud.PerksData.Count > local.Perks.Count)
        {
            local.Perks = cloud.PerksData;
            local.LevelsPassed = cloud.LevelsPassed;
            local.ExtraPerkChancesPercent = cloud.ExtraPerkChancesPercent;
        }
    }
}

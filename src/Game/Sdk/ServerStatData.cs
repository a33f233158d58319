namespace Tumbrix.Sdk;

/// <summary>The statistics. Lifetime counts keep the larger value; those of the present run or day stay with their device.</summary>
public sealed class ServerStatData : ServerData<ServerStatData, StatData>
{
    /// <summary>The cloud held a better score than this device.</summary>
    internal event Action<long>? ScoreRecordRaised;

    public SerializableDictionary<StatType, long> Stats { get; set; } = [];

    static bool IsBetter(StatType type, long cloud, long local) =>
        type switch
        {
            // The earlier date and the better place.
            StatType.FirstPlayTimestamp or StatType.PiggyRaceMaxTier => local == 0 || cloud < local,
            StatType.GamesPlayed
            or StatType.ScoreRecord
            or StatType.TotalTumbrixs
            or StatType.PowerUpsCollected
            or StatType.FirePowerAtLevelComplete
            or StatType.ExtraMissiles
            or StatType.ExtraMissilesExpireDate
            or StatType.DestroyedFloorIntroCounter
            or StatType.TotalBoostersUsed
            or StatType.UltimatesUsed
            or StatType.MaxTerritoryControl
            or StatType.ConsecutiveLevelsPassed
            or StatType.Playtime => cloud > local,
            _ => false,
        };

    protected override void CopyFrom(StatData local) => Stats = local;

    protected override void Merge(StatData local, ServerStatData cloud, bool isMergeAccounts)
    {
        var record = local.Get(StatType.ScoreRecord);
        foreach (var (type, value) in cloud.Stats.Where(stat => stat.Value != 0))
            if (IsBetter(type, value, local.Get(type)))
                local.Set(type, value);
        if (local.Get(StatType.ScoreRecord) > record)
            Guard.Raise(ScoreRecordRaised, local.Get(StatType.ScoreRecord));
    }
}

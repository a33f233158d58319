namespace Tumbrix.Sdk;

/// <summary>The cloud's copy of the statistics. A merge keeps the larger value of each, except for those that are named below.</summary>
public sealed class ServerStatData : ServerData<ServerStatData, StatData>
{
    /// <summary>Raised when the cloud held a better score than this device.</summary>
    internal event Action<long>? ScoreRecordRaised;

    public SerializableDictionary<StatType, long> Stats { get; set; } = [];

    static bool IsBetter(StatType type, long cloud, long local) =>
        type switch
        {
            // The smaller value wins: the earlier date, or the better place.
            StatType.FirstPlayTimestamp or StatType.PiggyRaceMaxTier => local == 0 || cloud < local,
            // These values belong to the current run, day or device, so they are never taken from the cloud.
            StatType.LevelAttempts
            or StatType.LevelAttemptsWithoutRevives
            or StatType.DailyRecord
            or StatType.DailyRecordDay
            or StatType.MissileLauncher
            or StatType.ScoreCurrent
            or StatType.RevivesCountCurrent
            or StatType.RevivesFreeCountCurrent
            or StatType.ReviveLuckyWheelAttemptsOnLevel
            or StatType.ReviveLuckyWheelAttemptsInGame
            or StatType.CollectedCoinsBeforeDie
            or StatType.BonusCollectedGemsBeforeDie
            or StatType.CollectedPiggyCoinsBeforeDie
            or StatType.FloorDestroyedCounterOnCurrentLevel
            or StatType.DestroyedFloorFreeBoostersUsed
            or StatType.ExtraCannonBoostersUsed
            or StatType.ShieldBoostersUsed
            or StatType.DoubleDamageBoostersUsed
            or StatType.FastChargeBoostersUsed
            or StatType.ConsecutiveLevelsPlayed => false,
            _ => cloud > local,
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

namespace Tumbrix.Sdk;

/// <summary>What has been reported about the player's spending in the first days.</summary>
public sealed class UserQualityData : ISavedRecord
{
    public bool DisableAnalytics;
    public bool IsAllAnalyticsSent;
    public SuperNumber DiamondsSpend;

    /// <summary>The tiers that were reported, by the number of days since the first play.</summary>
    public DataDictionary<int, int> DayTierSent = [];
}

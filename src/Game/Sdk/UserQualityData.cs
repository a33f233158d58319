namespace Tumbrix.Sdk;

/// <summary>What has been reported about the player's spending in the first days.</summary>
public sealed class UserQualityData : ISavedRecord
{
    public bool DisableAnalytics;
    public bool IsAllAnalyticsSent;
    public SuperNumber DiamondsSpend;

    /// <summary>For each tracked day, the tier already reported.</summary>
    public DataDictionary<int, int> DayTierSent = [];
}

namespace Tumbrix.Sdk;

/// <summary>A new player's spending, counted for the analytics.</summary>
public sealed class UserQualityData : ISavedRecord
{
    public bool DisableAnalytics;
    public bool IsAllAnalyticsSent;
    public SuperNumber DiamondsSpend;

    /// <summary>The highest tier that was reported on each day. The days count from the first play.</summary>
    public DataDictionary<int, int> DayTierSent = [];
}

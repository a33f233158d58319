/*
 * Adds up spent diamonds in the player's data and sends an event when the total reaches a higher
 * tier; purchases are sent one by one. Both stop once the tracked days are over.
 */
namespace Tumbrix.Sdk.Analytics;

/// <summary>Reports how much a new player spends in the first days.</summary>
public sealed class UserQualityManager
{
    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    public bool IsActive => Config.IsEnabled && !Data.DisableAnalytics && Day < Config.TrackedDays;

    static UserQualityConfig Config => RemoteConfigs.GetItemOrDefault<UserQualityConfig>();

    UserQualityData Data => playerDataManager.Get<UserQualityData>();

    /// <summary>
    /// Whole days since the first play, or 0 if none is recorded. After 200,000 seconds it is 2;
    /// with TrackedDays at 7, days 0 to 6 count.
    /// </summary>
    int Day =>
        statManager.GetStat(StatType.FirstPlayTimestamp) is > 0 and var first
            ? TimeSpan.FromSeconds(TrustedTime.Timestamp - first).Days
            : 0;

    public void TrackDiamondsSpend(SuperNumber amount)
    {
        if (!IsActive)
            return;
        Data.DiamondsSpend += amount;
        var tier = Config.DiamondTiers.Count(total => Data.DiamondsSpend >= total);
        // With tiers 50, 200 and 1000, a total of 250 gives tier 2. A jump past tier 1 sends only
        // tier 2.
        if (tier > Data.DayTierSent.Values.DefaultIfEmpty().Max())
        {
            Data.DayTierSent.Set(Day, tier);
            analyticsManager.SendWithLevel("user_quality_diamonds", new() { ["day"] = Day, ["tier"] = tier });
        }

        playerDataManager.Save<UserQualityData>();
    }

    public void TrackIAP(string productId)
    {
        if (IsActive && Config.TrackPurchases)
            analyticsManager.SendWithLevel("user_quality_purchase", new() { ["day"] = Day, ["product_id"] = productId });
    }
}

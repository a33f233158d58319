namespace Tumbrix.Sdk.Analytics;

public sealed class UserQualityConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    [ShortKey("B")]
    public bool TrackPurchases = true;

    /// <summary>The number of days, from the first play on, for which spending is reported.</summary>
    [ShortKey("C")]
    public int TrackedDays = 7;

    /// <summary>The totals of spent diamonds at which a player reaches the next tier.</summary>
    [ShortKey("D")]
    public int[] DiamondTiers = [50, 200, 1000];

    public override string MinVersion => "1.0.0.0";
}

namespace Tumbrix.Meta.Idle;

/// <summary>When the idle and the quick earnings were last claimed or reset, in Unix seconds.</summary>
public sealed class IdleRewardData : ISavedRecord
{
    [Moment]
    public double IdleRewardLastClaimTime;

    [Moment]
    public double QuickRewardLastClaimTime;
    public int QuickRewardsEarned;
}

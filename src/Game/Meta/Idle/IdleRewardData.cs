namespace Tumbrix.Meta.Idle;

/// <summary>When idle and quick earnings were last claimed, in Unix seconds.</summary>
public sealed class IdleRewardData : ISavedRecord
{
    [Moment]
    public double IdleRewardLastClaimTime;

    [Moment]
    public double QuickRewardLastClaimTime;
    public int QuickRewardsEarned;
}

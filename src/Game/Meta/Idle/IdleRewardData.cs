namespace Tumbrix.Meta.Idle;

/// <summary>When idle and quick earnings were last claimed, in Unix seconds.</summary>
public sealed class IdleRewardData
{
    public double IdleRewardLastClaimTime;
    public double QuickRewardLastClaimTime;
    public int QuickRewardsEarned;
}

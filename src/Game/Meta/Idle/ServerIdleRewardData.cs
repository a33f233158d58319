namespace Tumbrix.Meta.Idle;

/// <summary>The idle and quick earnings; the later claims and the larger count stay.</summary>
sealed class ServerIdleRewardData : ServerData<ServerIdleRewardData, IdleRewardData>
{
    public double IdleRewardLastClaimTime { get; set; }
    public double QuickRewardLastClaimTime { get; set; }
    public int QuickRewardsEarned { get; set; }

    protected override void Merge(IdleRewardData local, ServerIdleRewardData cloud, bool isMergeAccounts)
    {
        KeepLarger(ref local.IdleRewardLastClaimTime, cloud.IdleRewardLastClaimTime);
        KeepLarger(ref local.QuickRewardLastClaimTime, cloud.QuickRewardLastClaimTime);
        KeepLarger(ref local.QuickRewardsEarned, cloud.QuickRewardsEarned);
    }
}

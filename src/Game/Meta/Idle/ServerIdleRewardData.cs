namespace Tumbrix.Meta.Idle;

/// <summary>The last claims of idle and quick earnings. A merge keeps the later claim of each kind.</summary>
sealed class ServerIdleRewardData : ServerData<ServerIdleRewardData, IdleRewardData>
{
    public double IdleRewardLastClaimTime { get; set; }
    public double QuickRewardLastClaimTime { get; set; }
    public int QuickRewardsEarned { get; set; }

    protected override void Merge(IdleRewardData local, ServerIdleRewardData cloud, bool isMergeAccounts)
    {
        KeepLarger(ref local.IdleRewardLastClaimTime, cloud.IdleRewardLastClaimTime);
        (_, local.QuickRewardsEarned) = Further(
            (local.QuickRewardLastClaimTime.ToUtcDateTime().Date, local.QuickRewardsEarned),
            (cloud.QuickRewardLastClaimTime.ToUtcDateTime().Date, cloud.QuickRewardsEarned)
        );
        KeepLarger(ref local.QuickRewardLastClaimTime, cloud.QuickRewardLastClaimTime);
    }
}

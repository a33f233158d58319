namespace Tumbrix.Meta.Offers.Endless;

/// <summary>
/// The cloud's copy of <see cref="EndlessIapBaseData"/>. A merge keeps the later period or, if the periods are equal, the higher step.
/// </summary>
abstract class ServerEndlessIapData<TRecord> : ServerData<ServerEndlessIapData<TRecord>, TRecord>
    where TRecord : EndlessIapBaseData, new()
{
    public long StartTimestamp { get; set; }
    public int RewardIndex { get; set; }
    public int RvCounter { get; set; }

    protected override void Merge(TRecord local, ServerEndlessIapData<TRecord> cloud, bool isMergeAccounts) =>
        (local.StartTimestamp, local.RewardIndex, local.RvCounter) = Further(
            (local.StartTimestamp, local.RewardIndex, local.RvCounter),
            (cloud.StartTimestamp, cloud.RewardIndex, cloud.RvCounter)
        );
}

sealed class ServerEndlessIap1Data : ServerEndlessIapData<EndlessIap1Data>;

sealed class ServerEndlessIap2Data : ServerEndlessIapData<EndlessIap2Data>;

namespace Tumbrix.Meta.Offers;

/// <summary>The cloud's copy of <see cref="PreLevelStarterPackData"/>. A merge keeps the higher level.</summary>
sealed class ServerPreLevelStarterPackData : ServerData<ServerPreLevelStarterPackData, PreLevelStarterPackData>
{
    public int LastShownLevel { get; set; }

    protected override void Merge(PreLevelStarterPackData local, ServerPreLevelStarterPackData cloud, bool isMergeAccounts) =>
        KeepLarger(ref local.LastShownLevel, cloud.LastShownLevel);
}

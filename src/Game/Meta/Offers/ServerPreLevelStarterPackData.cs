namespace Tumbrix.Meta.Offers;

/// <summary>The level on which the starter pack was last shown once more. A merge keeps the higher one.</summary>
sealed class ServerPreLevelStarterPackData : ServerData<ServerPreLevelStarterPackData, PreLevelStarterPackData>
{
    public int LastShownLevel { get; set; }

    protected override void Merge(PreLevelStarterPackData local, ServerPreLevelStarterPackData cloud, bool isMergeAccounts) =>
        KeepLarger(ref local.LastShownLevel, cloud.LastShownLevel);
}

namespace Tumbrix.Core.Boot;

/// <summary>Every version of the game that the account has played.</summary>
sealed class ServerAppData : ServerData<ServerAppData, AppData>
{
    public List<AppData.VersionData> VersionsPlayed { get; set; } = [];

    protected override void Merge(AppData local, ServerAppData cloud, bool isMergeAccounts) =>
        AddMissing(local.VersionsPlayed, cloud.VersionsPlayed);
}

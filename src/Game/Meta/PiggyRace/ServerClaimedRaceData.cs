namespace Tumbrix.Meta.PiggyRace;

/// <summary>The last race whose prize was taken on any device.</summary>
sealed class ServerClaimedRaceData : ServerData<ServerClaimedRaceData, ServerPiggyRaceData>
{
    public int ClaimedRaceId { get; set; } = -1;
    public double ClaimTime { get; set; }

    protected override void Merge(ServerPiggyRaceData local, ServerClaimedRaceData cloud, bool isMergeAccounts) =>
        (local.ClaimTime, local.ClaimedRaceId) = Further((local.ClaimTime, local.ClaimedRaceId), (cloud.ClaimTime, cloud.ClaimedRaceId));
}

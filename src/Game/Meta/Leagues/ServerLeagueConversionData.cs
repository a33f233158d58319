/*
 * Copies the conversion time out of the local league data, and merges the cloud's time back by
 * keeping the larger one.
 */
namespace Tumbrix.Meta.Leagues;

/// <summary>When the account moved to the backend's leagues.</summary>
sealed class ServerLeagueConversionData : ServerData<ServerLeagueConversionData, ChampionLeagueData>
{
    public double TransformedTimestamp { get; set; }

    protected override void CopyFrom(ChampionLeagueData local) => TransformedTimestamp = local.TransformedToServerLeaguesTimestamp;

    /// <summary>
    /// With 0 in the cloud and 500 here, 500 stays.
    /// </summary>
    protected override void Merge(ChampionLeagueData local, ServerLeagueConversionData cloud, bool isMergeAccounts) =>
        KeepLarger(ref local.TransformedToServerLeaguesTimestamp, cloud.TransformedTimestamp);
}

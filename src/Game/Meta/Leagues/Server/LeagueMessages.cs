/*
 * Holds the bodies of the league and profile requests and their replies, where a sync and an
 * acknowledgement carry the same data; the payload of a reply may be null, so its reader has to
 * check.
 */
namespace Tumbrix.Meta.Leagues.Server;

/// <summary>The player's cups, and how many players the reply may list.</summary>
public sealed record ChampionsLeagueRequestData(
    string? ConfigId,
    int PlayerScore,
    int MaxTopScores,
    int MaxAheadScores,
    int MaxBehindScores
);

sealed record ChampionsLeagueSyncReq(ChampionsLeagueRequestData Data);

public sealed record ChampionsLeagueSyncResp(ChampionsLeagueData? Data, bool Enabled);

sealed record ChampionsLeagueAckReq(ChampionsLeagueRequestData Data);

public sealed record ChampionsLeagueAckResp(ChampionsLeagueData? Data, bool Enabled);

sealed record GetPlayerProfileReq;

sealed record GetPlayerProfileResp(PlayerData? PlayerProfile);

sealed record UpdatePlayerProfileReq(string? DisplayName, string? AvatarId, string? AvatarUrl = null, string? CountryCode = null);

sealed record UpdatePlayerProfileResp(PlayerData? PlayerProfile, UpdatePlayerProfileResult Result);

/// <summary>
/// The numbers are written out, so reordering the names does not change what a number means.
/// </summary>
enum UpdatePlayerProfileResult
{
    SUCCESS = 0,
    INVALID_DISPLAY_NAME = 1,
    INVALID_COUNTRY_CODE = 2,
}

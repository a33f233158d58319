namespace Tumbrix.Meta.Leagues.Server;

/// <summary>The player's cups, and how many neighbours the reply is to hold.</summary>
public sealed record ChampionsLeagueRequestData(
    string? ConfigId,
    int PlayerScore,
    int MaxTopScores,
    int MaxAheadScores,
    int MaxBehindScores
);

public sealed record ChampionsLeagueSyncReq(ChampionsLeagueRequestData Data);

public sealed record ChampionsLeagueSyncResp(ChampionsLeagueData? Data, bool Enabled);

public sealed record ChampionsLeagueAckReq(ChampionsLeagueRequestData Data);

public sealed record ChampionsLeagueAckResp(ChampionsLeagueData? Data, bool Enabled);

public sealed record GetPlayerProfileReq;

public sealed record GetPlayerProfileResp(PlayerData? PlayerProfile);

public sealed record UpdatePlayerProfileReq(string? DisplayName, string? AvatarId, string? AvatarUrl = null, string? CountryCode = null);

public sealed record UpdatePlayerProfileResp(PlayerData? PlayerProfile, UpdatePlayerProfileResult Result);

public enum UpdatePlayerProfileResult
{
    SUCCESS = 0,
    INVALID_DISPLAY_NAME = 1,
    INVALID_COUNTRY_CODE = 2,
}

/*
 * Builds a new operation for each call, which posts the request only while the client is online;
 * Sync only logs a failure, SyncRepeatedly tries again after it, and Ack reports it without the
 * reason.
 */
namespace Tumbrix.Meta.Leagues.Server;

/// <summary>The league's calls to the backend.</summary>
sealed class LeaguesBackendManager
{
    public const float SyncRetryTimeout = 3;

    [Inject]
    readonly NakamaServer nakamaServer = null!;

    public bool IsOnline() => Network.IsReachable && nakamaServer.IsUserAuthenticated;

    /// <summary>The caller is not told of a failure.</summary>
    public void Sync(ChampionsLeagueRequestData request, Action<ChampionsLeagueData?> onSuccess) =>
        new LeaguesSyncOperation(nakamaServer, IsOnline).Execute(new(request), reply => onSuccess(reply.Data));

    /// <summary>
    /// Before each attempt canSend is asked, and a false answer ends the repetition without any
    /// callback. Being offline counts as a failure, so it also leads to another attempt.
    /// </summary>
    public void SyncRepeatedly(ChampionsLeagueRequestData request, Action<ChampionsLeagueData?> onSuccess, Func<bool> canSend) =>
        new LeaguesSyncOperation(nakamaServer, IsOnline).ExecuteRepeatedly(
            SyncRetryTimeout,
            canSend,
            () => new(request),
            reply => onSuccess(reply.Data)
        );

    public void Ack(ChampionsLeagueRequestData request, Action<ChampionsLeagueData?> onSuccess, Action onFailure) =>
        new LeaguesAckOperation(nakamaServer, IsOnline).Execute(new(request), reply => onSuccess(reply.Data), _ => onFailure());
}

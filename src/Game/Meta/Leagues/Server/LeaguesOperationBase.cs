namespace Tumbrix.Meta.Leagues.Server;

/// <summary>Sends a request of the leagues to the backend, and can repeat it after a failure.</summary>
abstract class LeaguesOperationBase<TRequest, TReply>(NakamaServer server, Func<bool> isOnline)
    where TRequest : notnull
{
    bool hasFailed;

    /// <summary>The path to which the request is posted.</summary>
    protected abstract string ServerCall { get; }

    public void Execute(TRequest request, Action<TReply> onSuccess, Action<Exception>? onFailure = null)
    {
        if (isOnline())
            server.Client.Call(ServerCall, request, onSuccess, OnRefused, OnFailed);
        else
        {
            Log.Info("[Leagues] Failed to send request because client is offline");
            onFailure?.Invoke(new InvalidOperationException("No internet connection"));
        }

        void OnRefused(ApiResponseException refusal)
        {
            LogFailure($"[Leagues] API Exception. HttpCode: {refusal.HttpStatusCode}. Message: {refusal.Message}");
            onFailure?.Invoke(refusal);
        }

        void OnFailed(Exception failure)
        {
            LogFailure($"[Leagues] Generic Exception. Exception: {failure.Message}");
            onFailure?.Invoke(failure);
        }
    }

    /// <param name="timeout">Real seconds between a failure and the next attempt.</param>
    public void ExecuteRepeatedly(float timeout, Func<bool> canSend, Func<TRequest> buildRequest, Action<TReply> onSuccess)
    {
        if (canSend())
            Execute(buildRequest(), onSuccess, TryAgain);

        void TryAgain(Exception failure)
        {
            Log.Info(FormattableString.Invariant($"[Leagues] Operation failed. Next will be sent in {timeout} seconds"));
            Tween.After(timeout, () => ExecuteRepeatedly(timeout, canSend, buildRequest, onSuccess)).OnRealTime();
        }
    }

    // Only the first failure is a warning, because a repeated request may fail every few seconds.
    void LogFailure(string text)
    {
        if (hasFailed)
            Log.Info(text);
        else
            Log.Warning(text);
        hasFailed = true;
    }
}

sealed class LeaguesSyncOperation(NakamaServer server, Func<bool> isOnline)
    : LeaguesOperationBase<ChampionsLeagueSyncReq, ChampionsLeagueSyncResp>(server, isOnline)
{
    protected override string ServerCall => "/v2/champions_league/scores";
}

sealed class LeaguesAckOperation(NakamaServer server, Func<bool> isOnline)
    : LeaguesOperationBase<ChampionsLeagueAckReq, ChampionsLeagueAckResp>(server, isOnline)
{
    protected override string ServerCall => "/v2/champions_league/ack";
}

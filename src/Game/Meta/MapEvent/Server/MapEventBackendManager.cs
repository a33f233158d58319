/*
 * Wraps each map event request in an anonymous object and posts it through one shared method,
 * Call. Call checks the connection, sends the request and turns the outcome into one of two
 * callbacks: onSuccess with the map's data, or onFail with a message. Callers therefore handle
 * refusals, exceptions and a missing connection in the same way.
 */
namespace Tumbrix.Meta.MapEvent.Server;

/// <summary>Sends the map event's requests to the backend.</summary>
sealed class MapEventBackendManager
{
    public const string FAIL_STATUS_MESSAGE = "Server declined request";

    [Inject]
    readonly NakamaServer nakamaServer = null!;

    /// <summary>
    /// Needs both a reachable network and a signed-in user, so a missing sign-in also ends in the
    /// "No internet connection" message.
    /// </summary>
    public bool IsOnline() => Network.IsReachable && nakamaServer.IsUserAuthenticated;

    public void Join(MapEventPlayerData playerData, Action<MapEventReply> onSuccess, Action<string> onFail) =>
        Call("join", new { playerData }, onSuccess, onFail);

    /// <summary>Unlike the other calls, a sync uses the reply's data even if the reply doesn't report success.</summary>
    public void Sync(MapEventPlayerData playerData, string mapId, Action<MapEventReply> onSuccess, Action<string> onFail) =>
        Call("sync", new { playerData, mapId }, onSuccess, onFail, needsSuccess: false);

    /// <param name="marchDurationSeconds">0 speeds up the march that is already on its way to the outpost.</param>
    public void AttackOutpost(
        MapEventPlayerData playerData,
        string mapId,
        string outpostId,
        int marchDurationSeconds,
        Action<MapEventReply> onSuccess,
        Action<string> onFail
    ) =>
        Call(
            "attack_outpost",
            new
            {
                playerData,
                mapId,
                outpostId,
                marchDurationSeconds,
            },
            onSuccess,
            onFail
        );

    public void End(string mapId, Action<MapEventReply> onSuccess, Action<string> onFail) => Call("end", new { mapId }, onSuccess, onFail);

    void Call(string name, object request, Action<MapEventReply> onSuccess, Action<string> onFail, bool needsSuccess = true)
    {
        // When offline, onFail runs before Call returns, so a caller has to finish its own
        // preparations before calling.
        if (IsOnline())
            nakamaServer.Client.Call<MapEventResp>($"/v2/map_event/{name}", request, OnReply, OnRefusal, OnFailure);
        else
            onFail("No internet connection");

        void OnReply(MapEventResp reply)
        {
            // Data is required in every case. With data but Success false, a sync still goes to
            // onSuccess, while the other calls fail.
            if (reply.Data is { } data && (reply.Success || !needsSuccess))
                onSuccess(data);
            else
                onFail(FAIL_STATUS_MESSAGE);
        }

        // The message starts with the gRPC status code, whereas the log line carries the HTTP
        // code.
        void OnRefusal(ApiResponseException refusal)
        {
            Log.Warning($"[MapEventServer] API Exception. HttpCode: {refusal.HttpStatusCode}. Message: {refusal.Message}");
            onFail($"{refusal.GrpcStatusCode} {refusal.Message}");
        }

        void OnFailure(Exception failure)
        {
            Log.Warning($"[MapEventServer] Generic Exception. Exception: {failure.Message}");
            onFail(failure.Message);
        }
    }
}

/*
 * Answer takes a request through all its steps: it parses the body, lets Route pick the handler by
 * method and path, saves the data if HasChanged is set, and writes the reply or the refusal as
 * JSON. The handlers share one BackendData and leave the saving to Answer, so a handler that
 * changes something must set the flag or receive its account from Changing.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Tumbrix.Desktop.Local;

namespace Tumbrix.Desktop.Server;

/// <summary>
/// The backend inside the process. It answers the same requests as a real server, with the same JSON, and keeps its accounts in a file of
/// its own. A feature adds its calls in a class like <see cref="StorageCalls"/> and a line for each in <see cref="Route"/>.
/// </summary>
public sealed class LocalBackend(string? path) : IHttpTransport
{
    readonly JsonFile<BackendData> file = new(path);

    public bool IsReachable => true;
    public string ServerKey => "local";

    /// <summary>How far this server's clock is ahead of the device's.</summary>
    public TimeSpan ClockAhead { get; set; }

    Rivals Rivals => field ??= new();
    /// <summary>
    /// In whole seconds. Tokens, leagues, races and the map event all take the time from here, so
    /// ClockAhead shifts them together.
    /// </summary>
    long Now => new DateTimeOffset(Clock.Utc + ClockAhead).ToUnixTimeSeconds();

    /// <summary>
    /// The work is done before the task is returned, so the cancellation token has no effect. An
    /// exception that Answer doesn't catch comes out of this call itself, not out of the task.
    /// </summary>
    public Task<HttpReply> Send(HttpCall call, CancellationToken token) => Task.FromResult(Answer(call));

    public HttpReply Answer(HttpCall call)
    {
        // This call doesn't need the file, so the game gets the time even if the file can't be written.
        if (call is { Method: "GET", Path: "/v2/server_time" })
            return new HttpReply(200, ApiJson.Write(new { EpochSeconds = Now }));
        try
        {
            var data = file.Value;
            // A call without a body counts as one with an empty object, so GET and DELETE need not
            // send any.
            var reply = Route(call, JObject.Parse(call.Body ?? "{}"), new AccountCalls(data, new Tokens(data.Secret, Now)));
            // Saving comes before the reply, so the game hears of success only when the file holds
            // the change. If saving fails, the flag stays set and the next call that gets this far
            // tries again.
            if (data.HasChanged && !file.Save())
                throw new ApiResponseException(500, 13, "The backend's file can't be written.");
            data.HasChanged = false;
            return new HttpReply(200, ApiJson.Write(reply));
        }
        catch (ApiResponseException refusal)
        {
            return Refuse(refusal);
        }
        catch (Exception fault) when (fault is JsonException or ArgumentException or InvalidCastException)
        {
            // A body that isn't valid JSON ends here as an invalid request. Exceptions of other
            // types pass on to the caller.
            return Refuse(Refusals.Invalid(fault.Message));
        }
    }

    /// <summary>
    /// The HTTP status goes into the reply itself and the gRPC code into its JSON: a failed save
    /// gives status 500 and code 13.
    /// </summary>
    static HttpReply Refuse(ApiResponseException refusal) =>
        new(refusal.HttpStatusCode, ApiJson.Write(new { Code = refusal.GrpcStatusCode, refusal.Message }));

    /// <summary>
    /// Only the matching line is evaluated, so a call needs a session only if its line uses Caller,
    /// Leaving or Changing. The league calls use Caller although they can change the seat, because
    /// LeagueCalls sets HasChanged itself where a change must be saved at once.
    /// </summary>
    object Route(HttpCall call, JObject body, AccountCalls accounts)
    {
        var mayCreate = !call.Path.EndsWith("?create=false", StringComparison.Ordinal);
        // The query is cut off before matching, so "/v2/account/authenticate/device?create=false"
        // finds the same line as the path without it; mayCreate has already taken note of the
        // ending.
        return (call.Method, call.Path.Split('?')[0]) switch
        {
            ("POST", "/v2/account/authenticate/device") => accounts.Authenticate("device", body.Text("id"), mayCreate),
            ("POST", "/v2/account/authenticate/google") => accounts.Authenticate("google", body.Text("token"), mayCreate),
            ("POST", "/v2/account/session/refresh") => accounts.Refresh(body.Text("token")),
            ("POST", "/v2/account/link/device") => accounts.Link(Caller(), "device", body.Text("id")),
            ("POST", "/v2/account/link/google") => accounts.Link(Caller(), "google", body.Text("token")),
            ("GET", "/v2/account") => AccountCalls.Describe(Caller()),
            ("DELETE", "/v2/account") => accounts.Delete(Leaving()),
            ("POST", "/v2/storage") => StorageCalls.Read(Caller(), body),
            ("PUT", "/v2/storage") => StorageCalls.Write(Changing(), body),
            ("POST", "/v2/player_profile") => ProfileCalls.Get(Caller()),
            ("POST", "/v2/player_profile/update") => ProfileCalls.Update(Changing(), body),
            ("POST", "/v2/champions_league/scores") => new LeagueCalls(file.Value, Rivals, Caller(), Now).Scores(body),
            ("POST", "/v2/champions_league/ack") => new LeagueCalls(file.Value, Rivals, Caller(), Now).Ack(body),
            ("POST", "/v2/piggy_race/sync") => new PiggyRaceCalls(Rivals, Changing(), Now).Sync(body),
            ("POST", "/v2/piggy_race/join") => new PiggyRaceCalls(Rivals, Changing(), Now).Join(body),
            ("POST", "/v2/piggy_race/end") => new PiggyRaceCalls(Rivals, Changing(), Now).End(body),
            ("POST", "/v2/map_event/sync") => MapEventCalls.Sync(Now),
            ("POST", "/v2/map_event/join" or "/v2/map_event/attack_outpost" or "/v2/map_event/end") => MapEventCalls.Decline(),
            ("POST", "/v2/updatecheck") => new { UpdateUrl = "", Action = "NONE" },
            _ => throw Refusals.NotFound("No such call."),
        };

        Account Caller() => accounts.Authorize(call.Authorization);

        Account Leaving()
        {
            // Authorization comes first, so that a refused request leaves the copies of the file
            // alone. The account itself is removed afterwards by Delete, and Answer saves the file
            // without it.
            var account = Caller();
            file.DeleteCopies();
            return account;
        }

        Account Changing()
        {
            // The account is an argument of the handler, so the flag is set before the handler
            // runs, and whatever it changes is saved once it returns. It is set even if the
            // handler then changes nothing.
            file.Value.HasChanged = true;
            return Caller();
        }
    }
}

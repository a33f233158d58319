using Newtonsoft.Json.Linq;

namespace Tumbrix.Backend.Http;

/// <summary>Asks the backend or web sites what time it is.</summary>
public static class ServerTime
{
    const string Path = "/v2/server_time";
    const float TimeoutSeconds = 3;

    // The years 2000 and 3000. Features add to the time, and the result must still fit into a DateTime.
    const long Earliest = 946_684_800;
    const long Latest = 32_503_680_000;

    /// <summary>The Unix time in seconds, or null when no believable answer came.</summary>
    public static async Task<long?> Fetch(CancellationToken token = default)
    {
        try
        {
            var reply = await Network.Send(new HttpCall("GET", Path) { TimeoutSeconds = TimeoutSeconds }, token);
            if (reply.IsSuccess)
                return Believable((long?)JObject.Parse(reply.Body)["epoch_seconds"]);
            Report(reply.Status, reply.Body);
        }
        catch (Exception exception)
        {
            if (!token.IsCancellationRequested)
                Report(status: 0, exception.Message);
        }
        return null;
    }

    /// <summary>
    /// The Unix time according to the web sites that the settings name, or null. Used when the backend doesn't tell the time.
    /// </summary>
    public static async Task<long?> FetchElsewhere(CancellationToken token = default) =>
        Believable((await Network.Receive(Network.Transport.AskTimeElsewhere(TimeoutSeconds, token)))?.ToUnixTimeSeconds());

    /// <summary>Logs only a warning, because the game's clocks run on without the answer.</summary>
    static void Report(int status, string error) =>
        Log.Warning(FormattableString.Invariant($"{Network.Transport.Address}{Path}: {status}\nFailed with message : {Excerpt.Of(error)}"));

    static long? Believable(long? seconds) => seconds is >= Earliest and < Latest ? seconds : null;
}

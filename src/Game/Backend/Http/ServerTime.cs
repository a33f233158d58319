using Newtonsoft.Json.Linq;

namespace Tumbrix.Backend.Http;

/// <summary>Asks the backend what time it is.</summary>
public static class ServerTime
{
    const float TimeoutSeconds = 3;

    // The years 2000 and 3000. Offers and events add months to the time, and the calendar ends.
    const long Earliest = 946_684_800;
    const long Latest = 32_503_680_000;

    /// <summary>The Unix time in seconds, or null when no believable answer came.</summary>
    public static async Task<long?> Fetch(CancellationToken token = default)
    {
        try
        {
            var reply = await Network.Send(new HttpCall("GET", "/v2/server_time") { TimeoutSeconds = TimeoutSeconds }, token);
            var seconds = reply.IsSuccess ? (long?)JObject.Parse(reply.Body)["epoch_seconds"] : null;
            return Believable(seconds);
        }
        catch (Exception)
        {
            // The clocks go on by the device's time and ask again; a line for each try would only fill the log.
            return null;
        }
    }

    /// <summary>For when the backend doesn't answer: the time of the web sites named in the settings, if any.</summary>
    public static async Task<long?> FetchElsewhere(CancellationToken token = default) =>
        Believable((await Network.Receive(Network.Transport.AskTimeElsewhere(TimeoutSeconds, token)))?.ToUnixTimeSeconds());

    static long? Believable(long? seconds) => seconds is >= Earliest and < Latest ? seconds : null;
}

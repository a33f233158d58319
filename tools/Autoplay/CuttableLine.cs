namespace Tumbrix.Autoplay;

/// <summary>Passes requests on to a backend in the same process, and can simulate a lost connection.</summary>
public sealed class CuttableLine(IHttpTransport backend) : IHttpTransport
{
    /// <summary>Whether the device believes that it has a network.</summary>
    public bool IsReachable { get; set; } = true;

    /// <summary>False simulates a network that is there but reaches no server.</summary>
    public bool Answers { get; set; } = true;

    /// <summary>Every request, answered or not, in the form "PUT /v2/storage".</summary>
    public List<string> Calls { get; } = [];

    public string ServerKey => backend.ServerKey;

    public Task<HttpReply> Send(HttpCall call, CancellationToken token)
    {
        Calls.Add($"{call.Method} {call.Path}");
        return IsReachable && Answers ? backend.Send(call, token) : Task.FromException<HttpReply>(new HttpRequestException("No route."));
    }
}

namespace Tumbrix.Desktop.Autoplay;

/// <summary>A backend in the process behind a line that can be cut.</summary>
public sealed class CuttableLine(IHttpTransport backend) : IHttpTransport
{
    /// <summary>Whether the device believes that it has a network.</summary>
    public bool IsReachable { get; set; } = true;

    /// <summary>False for a network that is there and leads nowhere.</summary>
    public bool Answers { get; set; } = true;

    /// <summary>Each request as "PUT /v2/storage", answered or not.</summary>
    public List<string> Calls { get; } = [];

    public string ServerKey => backend.ServerKey;

    public Task<HttpReply> Send(HttpCall call, CancellationToken token)
    {
        Calls.Add($"{call.Method} {call.Path}");
        return IsReachable && Answers ? backend.Send(call, token) : Task.FromException<HttpReply>(new HttpRequestException("No route."));
    }
}

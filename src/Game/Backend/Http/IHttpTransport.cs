namespace Tumbrix.Backend.Http;

/// <summary>Sends requests to the backend.</summary>
public interface IHttpTransport
{
    bool IsReachable { get; }

    /// <summary>Identifies the backend.</summary>
    string Address => "built-in";

    /// <summary>The key by which the backend knows this game.</summary>
    string ServerKey { get; }

    /// <summary>Returns the backend's answer, even if it reports an error. Throws if no complete answer arrives in time.</summary>
    Task<HttpReply> Send(HttpCall call, CancellationToken token);

    /// <summary>Returns the time from a source other than the backend, or null if no such source is set up or answers.</summary>
    Task<DateTimeOffset?> AskTimeElsewhere(float timeoutSeconds, CancellationToken token) => Task.FromResult<DateTimeOffset?>(null);
}

/// <summary>A request. The class is not a record, because the text form of a record would show the authorization in the log.</summary>
public sealed class HttpCall(string method, string path, string? body = null, string? authorization = null)
{
    public string Method { get; } = method;
    public string Path { get; } = path;
    public string? Body { get; } = body;
    public string? Authorization { get; } = authorization;
    public float TimeoutSeconds { get; init; } = 10;
}

public sealed record HttpReply(int Status, string Body)
{
    public bool IsSuccess => Status is >= 200 and < 300;
}

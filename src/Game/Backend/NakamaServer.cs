namespace Tumbrix.Backend;

/// <summary>The connection to the backend as features see it.</summary>
public sealed class NakamaServer
{
    /// <summary>
    /// The client signs in by itself when a call needs it, so it can be used from the start, also with the server feature off.
    /// </summary>
    public NakamaHttpClient Client { get; } = new();

    public bool IsUserAuthenticated => Client.Session is not null;

    /// <summary>The id of the signed-in account; empty without a session.</summary>
    public string UserId => Client.Session?.UserId ?? "";
}

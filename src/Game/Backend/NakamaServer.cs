namespace Tumbrix.Backend;

/// <summary>The connection to the backend as features see it.</summary>
public sealed class NakamaServer
{
    /// <summary>The client can be used at any time. It signs in by itself when a call needs a session.</summary>
    public NakamaHttpClient Client { get; } = new();

    public bool IsUserAuthenticated => Client.Session is not null;

    /// <summary>The id of the signed-in account; empty without a session.</summary>
    public string UserId => Client.Session?.UserId ?? "";
}

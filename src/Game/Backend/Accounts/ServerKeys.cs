namespace Tumbrix.Backend.Accounts;

/// <summary>Gives each server preference keys of its own, so that no server is sent what belongs to another.</summary>
static class ServerKeys
{
    /// <summary>The key for the address of the save's first server. Keys for that server contain no address, as in older saves.</summary>
    const string FirstServerKey = "nakama.first_server";

    /// <summary>Returns the key to use for the current server.</summary>
    public static string Here(string key)
    {
        var address = Network.Transport.Address;
        var first = Preferences.Get(FirstServerKey) is { Length: > 0 } known ? known : address;
        Preferences.SetLasting(FirstServerKey, first);
        return address == first ? key : $"{key}@{address}";
    }

    /// <summary>Returns the stored forms of the key for all servers.</summary>
    public static List<string> Everywhere(string key) => [.. Preferences.Keys.Where(used => used.Split('@')[0] == key)];
}

namespace Tumbrix.Backend.Accounts;

/// <summary>Gives each server preference keys of its own, so that no server is sent what belongs to another.</summary>
static class ServerKeys
{
    /// <summary>The first server of a save uses keys without an address, because older saves have only such keys.</summary>
    const string FirstServerKey = "nakama.first_server";

    /// <summary>The key's form for the server that the game talks to now.</summary>
    public static string Here(string key)
    {
        var address = Network.Transport.Address;
        var first = Preferences.Get(FirstServerKey) is { Length: > 0 } known ? known : address;
        Preferences.SetLasting(FirstServerKey, first);
        return address == first ? key : $"{key}@{address}";
    }

    /// <summary>All forms of the key that are in use, for every server.</summary>
    public static List<string> Everywhere(string key) => [.. Preferences.Keys.Where(used => used.Split('@')[0] == key)];
}

using System.Security.Cryptography;
using Newtonsoft.Json;

namespace Tumbrix.Desktop.Server;

/// <summary>All that the built-in backend remembers.</summary>
sealed class BackendData
{
    /// <summary>The key that signs the tokens.</summary>
    public byte[] Secret = RandomNumberGenerator.GetBytes(32);

    public List<Account> Accounts = [];

    [JsonIgnore]
    public bool HasChanged;
}

sealed class Account
{
    public string Id = Guid.NewGuid().ToString();

    /// <summary>The logins of the account, each as "provider:id".</summary>
    public HashSet<string> Logins = [];

    /// <summary>The stored values, by "collection/key".</summary>
    public Dictionary<string, StoredValue> Storage = [];

    public string DisplayName = "";
    public string AvatarId = "";
    public LeagueSeat? League;
    public RaceEntry? Race;
}

sealed record StoredValue(string Value, string Version);

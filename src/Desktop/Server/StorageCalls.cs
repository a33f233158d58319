/*
 * Reads and writes the objects in an account's storage, found by collection and key. A write gives
 * its object a random version that the next write to that place must quote, so a client with an
 * outdated copy is refused.
 */
using Newtonsoft.Json.Linq;

namespace Tumbrix.Desktop.Server;

/// <summary>An account's storage objects. No account can read another's.</summary>
static class StorageCalls
{
    /// <summary>
    /// An object that isn't stored, or is asked for under another user id, is left out of the reply
    /// without an error.
    /// </summary>
    public static object Read(Account account, JObject request) =>
        new
        {
            Objects = (
                from id in request.Items("object_ids")
                let stored = account.Storage.GetValueOrDefault(Place(id))
                where stored is not null && id.Text("user_id") == account.Id
                select new
                {
                    Collection = id.Text("collection"),
                    Key = id.Text("key"),
                    stored.Value,
                    stored.Version,
                }
            ).ToList(),
        };

    /// <summary>Stores all of the objects or none. Each write must name the version that it replaces, or "*" for a new object.</summary>
    public static object Write(Account account, JObject request)
    {
        // The list is built at once because the versions are random: a second pass over a lazy
        // query would acknowledge other versions than those stored.
        var writes = request
            .Items("objects")
            .Select(write => (Request: write, Stored: new StoredValue(write.Text("value"), Guid.NewGuid().ToString("N"))))
            .ToList();
        if (writes.Any(write => IsStale(account, write.Request)))
            throw Refusals.Invalid("The version check failed.");

        foreach (var (write, stored) in writes)
            account.Storage[Place(write)] = stored;
        return new { Acks = writes.Select(write => new { Key = write.Request.Text("key"), write.Stored.Version }).ToList() };
    }

    /// <summary>
    /// An empty place counts as version "*", so "*" is refused once something is stored there.
    /// </summary>
    static bool IsStale(Account account, JObject write) =>
        write.Text("version") != (account.Storage.GetValueOrDefault(Place(write))?.Version ?? "*");

    static string Place(JObject id) => $"{id.Text("collection")}/{id.Text("key")}";
}

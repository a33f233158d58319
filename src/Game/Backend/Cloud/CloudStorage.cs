using Newtonsoft.Json;

namespace Tumbrix.Backend.Cloud;

/// <summary>A container as the backend keeps it. The version changes with every write.</summary>
sealed record StorageObject(string Key, string Value, string Version);

/// <summary>The calls that read and write an account's storage objects.</summary>
static class CloudStorage
{
    /// <summary>The version for a write that may only create an object, never replace one.</summary>
    public const string Absent = "*";

    const string Collection = "PlayerData";
    const string Address = "/v2/storage";
    const int OwnerOnly = 1;

    public static async Task<List<StorageObject>> Read(NakamaHttpClient client, IEnumerable<string> keys)
    {
        var session = client.Session ?? await client.SignIn();
        return (await client.Send<Stored>("POST", Address, Ids(session.UserId, keys))).Objects ?? [];
    }

    public static async Task<List<StorageObject>> ReadAs(Session session, IEnumerable<string> keys) =>
        (await NakamaHttpClient.SendAs<Stored>(session, "POST", Address, Ids(session.UserId, keys))).Objects ?? [];

    /// <summary>Writes all objects or none. Returns their new versions, or null if an object is no longer at the given version.</summary>
    public static async Task<List<Ack>?> Write(NakamaHttpClient client, IEnumerable<StorageObject> objects)
    {
        var writes = objects.Select(o => new
        {
            Collection,
            o.Key,
            o.Value,
            o.Version,
            PermissionRead = OwnerOnly,
            PermissionWrite = OwnerOnly,
        });
        try
        {
            return (await client.Send<Written>("PUT", Address, new { Objects = writes.ToList() })).Acks
                ?? throw new JsonException("The write was not acknowledged.");
        }
        catch (ApiResponseException refusal) when (refusal.HttpStatusCode is 400 or ApiResponseException.Conflict)
        {
            return null;
        }
    }

    public static T? Open<T>(this List<StorageObject> stored)
        where T : BaseServerData =>
        stored.Find(o => o.Key == typeof(T).Name) is { } found ? (T?)ContainerJson.CreateFromRawData(typeof(T), found.Value) : null;

    static object Ids(string userId, IEnumerable<string> keys) =>
        new
        {
            ObjectIds = keys.Select(key => new
                {
                    Collection,
                    key,
                    userId,
                })
                .ToList(),
        };

    public sealed record Ack(string Key, string Version);

    sealed record Stored(List<StorageObject>? Objects);

    sealed record Written(List<Ack>? Acks);
}

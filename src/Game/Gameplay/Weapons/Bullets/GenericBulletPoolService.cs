namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>Builds and keeps one pool for each look of the database.</summary>
sealed class GenericBulletPoolService(GenericBulletPoolDatabase database)
{
    const string Prefix = "[GenericBulletPoolService]";

    readonly Dictionary<string, GenericBulletEntry> entriesById = database.Entries.ToDictionary(entry => entry.Identifier);
    readonly Dictionary<string, GameObjectPool> pools = [];

    /// <summary>Builds the pools in the next frame.</summary>
    public async Task WarmUpAsync(IEnumerable<string> ids, CancellationToken token = default)
    {
        await Wait.Frame.AsTask(token);
        foreach (string id in ids)
        {
            if (!pools.ContainsKey(id) && FindEntry(id) is { PreallocateCount: > 0 } entry)
                CreatePool(entry);
        }
    }

    public GameObjectPool? GetPool(string id) => pools.GetValueOrDefault(id) ?? WarmUpSync(id);

    GameObjectPool? WarmUpSync(string id)
    {
        if (FindEntry(id) is not { } entry)
            return null;
        Log.Warning($"{Prefix} Pool '{id}' was not warmed up in advance, warming it up synchronously.");
        return CreatePool(entry);
    }

    GenericBulletEntry? FindEntry(string id)
    {
        if (!entriesById.TryGetValue(id, out var entry))
            Log.ErrorOnce($"{Prefix} No GenericBulletEntry found for id '{id}'.");
        return entry;
    }

    GameObjectPool CreatePool(GenericBulletEntry entry) =>
        pools[entry.Identifier] = BulletPools.Of(BulletTemplates.Of(entry), entry.PreallocateCount);
}

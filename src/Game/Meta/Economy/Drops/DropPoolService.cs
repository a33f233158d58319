/*
 * Builds drop pools from database templates, either ahead of time through the warm-up methods or
 * when GetPool first needs one. Both paths look up the entry, load its template and end in
 * CreatePool, which fills the shared dictionary.
 */
namespace Tumbrix.Meta.Economy.Drops;

/// <summary>One pool for each entry of the database, kept for the whole run.</summary>
public sealed class DropPoolService(DropPoolDatabase database)
{
    readonly Dictionary<string, ComponentObjectPool<ADrop>> pools = [];

    /// <summary>An id that fails is logged, and the others are warmed all the same.</summary>
    public Task WarmUpAsync(IEnumerable<string> ids) => Task.WhenAll(ids.Distinct().Select(WarmUpSingleAsync));

    public async Task WarmUpSingleAsync(string id)
    {
        // An entry that preallocates nothing is skipped here, so its pool is made only when
        // GetPool asks for it.
        if (!pools.ContainsKey(id) && FindEntry(id) is { PreallocateCount: > 0 } entry)
            CreatePool(entry, await database.GetAsync(this, id));
    }

    public ComponentObjectPool<ADrop>? GetPool(string id)
    {
        if (!pools.ContainsKey(id) && FindEntry(id) is { } entry)
        {
            Log.Warning($"[DropPoolService] Pool '{id}' was not warmed up in advance, warming it up synchronously.");
            CreatePool(entry, database.Get(this, id));
        }
        return pools.GetValueOrDefault(id);
    }

    DropPoolEntry? FindEntry(string id)
    {
        var entry = database.Find(id);
        if (entry is null)
            Log.Error($"[DropPoolService] No DropPoolEntry found for id '{id}'.");
        return entry;
    }

    void CreatePool(DropPoolEntry entry, Template<ADrop>? template)
    {
        // The id is checked again because another call may have made the pool during the await in
        // WarmUpSingleAsync.
        if (template is null || pools.ContainsKey(entry.Identifier))
            return;
        try
        {
            // The pool is registered before it allocates, so it stays available if Allocate
            // throws.
            var pool = pools[entry.Identifier] = ComponentObjectPool<ADrop>.CreatePool(template);
            pool.Allocate(entry.PreallocateCount);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"The drop pool '{entry.Identifier}'");
        }
    }
}

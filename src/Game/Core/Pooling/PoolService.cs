namespace Tumbrix.Core.Pooling;

/// <summary>
/// The pools of a database's templates. A pool that was not warmed up ahead of play is made when it is first asked for, and a warning is
/// logged.
/// </summary>
public abstract class PoolService<TKey, TEntry, TPrefab, TPool>(ScriptablePrefabReferenceContainer<TEntry, TPrefab> database)
    where TKey : notnull
    where TEntry : PoolEntry
    where TPrefab : class
    where TPool : class
{
    readonly Dictionary<TKey, TPool> pools = [];
    readonly Dictionary<TKey, Task> warmUpsInFlight = [];
    readonly HashSet<TKey> disposeRequested = [];

    /// <summary>What the log calls a key.</summary>
    protected virtual string KeyWord => "id";

    /// <summary>Whether the database has an entry for the key, even if the pool has not been made yet.</summary>
    public bool HasPool(TKey key) => database.Has($"{key}");

    public bool IsWarmedUp(TKey key) => pools.ContainsKey(key);

    public TPool? GetPool(TKey key) => pools.GetValueOrDefault(key) ?? WarmUpSync(key);

    public Task WarmUpAsync(IEnumerable<TKey> keys, CancellationToken token = default) =>
        Task.WhenAll(keys.Distinct().Select(key => WarmUpSingleAsync(key, token)));

    Task WarmUpSingleAsync(TKey key, CancellationToken token = default)
    {
        disposeRequested.Remove(key);
        if (IsWarmedUp(key))
            return Task.CompletedTask;
        if (!warmUpsInFlight.TryGetValue(key, out var warmUp) && (warmUp = LoadAndCreatePoolAsync(key, token)) is { IsCompleted: false })
            warmUpsInFlight[key] = warmUp;
        return warmUp;
    }

    public Task WaitForPendingWarmUpsAsync() => Task.WhenAll(warmUpsInFlight.Values);

    protected abstract TPool CreatePool(TKey key, TEntry entry, Template<TPrefab> template);

    /// <summary>Releases a key's template, cancels its warm-up, and returns its pool, or null if there is none.</summary>
    protected TPool? Withdraw(TKey key)
    {
        if (warmUpsInFlight.ContainsKey(key))
            disposeRequested.Add(key);
        if (pools.Remove(key, out var pool))
            database.Release(this, $"{key}");
        return pool;
    }

    async Task LoadAndCreatePoolAsync(TKey key, CancellationToken token)
    {
        if (EntryOf(key) is not { PreallocateCount: > 0 } entry)
            return;
        try
        {
            var template = await database.GetAsync(this, entry.Identifier, token);
            if (disposeRequested.Remove(key))
                database.Release(this, entry.Identifier);
            else if (!IsWarmedUp(key))
                TryCreatePool(key, entry, template);
        }
        finally
        {
            warmUpsInFlight.Remove(key);
        }
    }

    TPool? WarmUpSync(TKey key)
    {
        disposeRequested.Remove(key);
        if (EntryOf(key) is not { } entry)
            return null;
        Log.Warning($"[{GetType().Name}] Pool '{key}' was not warmed up in advance, warming it up synchronously.");
        return TryCreatePool(key, entry, database.Get(this, entry.Identifier));
    }

    TEntry? EntryOf(TKey key)
    {
        var entry = database.Find($"{key}");
        if (entry is null)
            Log.ErrorOnce($"[{GetType().Name}] No {typeof(TEntry).Name} found for {KeyWord} '{key}'.");
        return entry;
    }

    TPool? TryCreatePool(TKey key, TEntry entry, Template<TPrefab>? template)
    {
        try
        {
            return template is null ? null : pools[key] = CreatePool(key, entry, template);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"[{GetType().Name}] Pool '{key}'");
            return null;
        }
    }
}

namespace Tumbrix.Foundations.References;

/// <summary>An entry of a database of assets. Derived classes add data, such as a pool's size.</summary>
public class AssetPair
{
    public string Identifier = "";

    [Names(AssetKind.Template)]
    public string Address = "";
}

/// <summary>A database of assets by id. An asset stays loaded while any requester holds it.</summary>
public class AssetReferenceContainer<TPair, TAsset>
    where TPair : AssetPair
    where TAsset : class
{
    public List<TPair> Entries = [];

    /// <summary>The address of the asset that is returned for an unknown id, if any.</summary>
    [Names(AssetKind.Template)]
    public string? Fallback;

    Dictionary<string, Holding> Holdings => field ??= Index();

    public bool Has(string id) => Holdings.ContainsKey(id);

    public TPair? Find(string id) => Holdings.GetValueOrDefault(id)?.Entry;

    internal bool IsLoaded(string id) => Holdings.GetValueOrDefault(id)?.Reference.IsLoaded == true;

    public TAsset? Get(object requester, string id) => Hold(requester, id) is { } holding ? holding.Reference.Load() : FallbackFor(id);

    /// <summary>A cancelled request does not keep the asset loaded.</summary>
    public async Task<TAsset?> GetAsync(object requester, string id, CancellationToken token = default)
    {
        bool heldBefore = Holdings.GetValueOrDefault(id)?.Requesters.Contains(requester) == true;
        // The asset is held from the start, so that nobody else's release takes it away while it is loading.
        if (Hold(requester, id) is not { } holding)
            return FallbackFor(id);
        var asset = await holding.Reference.LoadAsync(token);
        if (token.IsCancellationRequested && !heldBefore)
            Release(requester, id);
        return asset;
    }

    public void Release(object requester, string id)
    {
        if (!Holdings.TryGetValue(id, out var holding))
            return;
        holding.Requesters.Remove(requester);
        if (holding.Requesters.Count == 0)
            holding.Reference.Release();
    }

    public void ReleaseAll()
    {
        foreach (var holding in Holdings.Values)
        {
            holding.Requesters.Clear();
            holding.Reference.Release();
        }
    }

    Holding? Hold(object requester, string id)
    {
        var holding = Holdings.GetValueOrDefault(id);
        holding?.Requesters.Add(requester);
        return holding;
    }

    TAsset? FallbackFor(string id)
    {
        Log.Error($"[{GetType().Name}] Couldn't find asset for {id}, returning fallback!");
        return Fallback is null ? null : Assets.Get<TAsset>(Fallback);
    }

    Dictionary<string, Holding> Index()
    {
        Dictionary<string, Holding> byId = [];
        foreach (var entry in Entries)
        {
            if (!byId.TryAdd(entry.Identifier, new(entry)))
                Log.Error($"Duplicate asset {entry.Identifier}!");
        }
        return byId;
    }

    sealed class Holding(TPair entry)
    {
        public TPair Entry => entry;
        public AssetReferenceLoader<TAsset> Reference { get; } = new(entry.Address);
        public HashSet<object> Requesters { get; } = new(ReferenceEqualityComparer.Instance);
    }
}

/// <summary>A database of templates that create a <typeparamref name="TPrefab"/>.</summary>
public class ScriptablePrefabReferenceContainer<TPair, TPrefab> : AssetReferenceContainer<TPair, Template<TPrefab>>
    where TPair : AssetPair
    where TPrefab : class;

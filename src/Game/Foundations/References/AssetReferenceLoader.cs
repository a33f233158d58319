namespace Tumbrix.Foundations.References;

/// <summary>Loads an asset by its address, and keeps the asset until it is released. A failed load gives null.</summary>
public class AssetReferenceLoader<T>(string address)
    where T : class
{
    T? asset;
    Task? loading;
    bool isReleaseWaiting;

    /// <summary>Whether the asset is loaded or loading, and not being released.</summary>
    internal bool IsLoaded => (asset is not null || loading is not null) && !isReleaseWaiting;

    internal T? Load()
    {
        isReleaseWaiting = false;
        return asset ??= Assets.Get<T>(address);
    }

    /// <summary>Requests at the same time share one load. A cancelled request returns null and doesn't stop the load.</summary>
    public async Task<T?> LoadAsync(CancellationToken token = default)
    {
        isReleaseWaiting = false;
        if (asset is null && !token.IsCancellationRequested)
            await (loading ??= Fetch());
        return token.IsCancellationRequested ? null : asset;
    }

    /// <summary>While the asset is loading, the release waits for the load to end; a new request cancels the release.</summary>
    public void Release()
    {
        asset = null;
        isReleaseWaiting = loading is not null;
    }

    async Task Fetch()
    {
        var loaded = await Assets.Load<T>(address);
        asset = isReleaseWaiting ? null : loaded;
        loading = null;
        isReleaseWaiting = false;
    }
}

/// <summary>A reference to a template whose recipe returns a <typeparamref name="T"/>.</summary>
public sealed class PrefabReference<T>(string address) : AssetReferenceLoader<Template<T>>(address)
    where T : class;

namespace Tumbrix.Meta.Skins;

/// <summary>The skins of one kind of item, with a provider for each item that has skins.</summary>
public abstract class SkinManagerBase : IInitializable
{
    [Inject]
    protected readonly PlayerDataManager PlayerDataManager = null!;

    protected Dictionary<int, ItemSkinsProvider> SkinProvidersPerItem { get; } = [];

    public virtual void Init() { }

    public ItemSkinsProvider? GetSkinsProvider(int itemId) =>
        SkinProvidersPerItem.GetValueOrDefault(itemId) ?? AddSkinsProviderForItem(itemId);

    public bool CanHaveSkins(int itemId) => GetSkinsProvider(itemId) is not null;

    internal void SaveSkinsData() => PlayerDataManager.Save<ItemSkinsData>();

    /// <summary>Null for an item without skins.</summary>
    protected abstract ItemSkinsProvider? AddSkinsProviderForItem(int itemId);

    protected ItemSkins GetOrAddItemSkinsData(List<ItemSkins> stored, int itemId)
    {
        if (stored.Find(skins => skins.HostItemId == itemId) is { } known)
            return known;
        stored.Add(new() { HostItemId = itemId });
        SaveSkinsData();
        return stored[^1];
    }
}

using Tumbrix.Gameplay.Cannon;
using Tumbrix.Meta.Items;

namespace Tumbrix.Meta.Wallet;

/// <summary>The icon and the name of everything that the wallet counts.</summary>
public sealed class InventoryTypeCollection : IInitializable
{
    const int PreparedViews = 2;

    /// <summary>These shards have a row in <see cref="TypesCollection"/> for each look of the cannon.</summary>
    static readonly InventoryType[] CannonShards =
    [
        InventoryType.ShardAbilityBarrier,
        InventoryType.ShardAbilityShockWave,
        InventoryType.ShardWeaponDefault,
        InventoryType.ShardUltimateLaser,
    ];

    public List<InventoryTypeInfo> TypesCollection = [];

    readonly Dictionary<(InventoryType Type, string ViewId), GameObjectPool> inventoryViewPools = [];

    /// <summary>A pool of animated icons for each look of each currency.</summary>
    internal IReadOnlyDictionary<(InventoryType Type, string ViewId), GameObjectPool> InventoryViewPools => inventoryViewPools;

    public void Init()
    {
        foreach (var row in TypesCollection)
        {
            var pool = GameObjectPool.CreatePool(row.ViewPrefab);
            pool.Allocate(PreparedViews);
            inventoryViewPools.Add((row.Type, row.ViewId), pool);
        }
    }

    public InventoryTypeInfo? GetInfo(InventoryType type)
    {
        if (!CannonShards.Contains(type))
            return TypesCollection.Find(row => row.Type == type);
        var isDuvaz = RemoteConfigs.GetItemOrDefault<CannonAsCharacterConfig>().IsEnabledWithDuvaz;
        var viewId = isDuvaz ? ItemsViewInfoContainer.DuvazLook : ItemsViewInfoContainer.DefaultLook;
        return TypesCollection.Find(row => row.Type == type && row.ViewId == viewId);
    }

    /// <summary>If the type has only one look, <paramref name="viewId"/> makes no difference.</summary>
    public InventoryTypeInfo? GetInfo(InventoryType type, string? viewId)
    {
        if (string.IsNullOrWhiteSpace(viewId))
            return GetInfo(type);
        var rows = TypesCollection.FindAll(row => row.Type == type);
        return rows.Count == 1 ? rows[0] : rows.Find(row => row.ViewId == viewId);
    }
}

/*
 * Builds the pool for a currency from the entry and template that the base class passes to
 * CreatePool, and allocates the entry's PreallocateCount before handing it over.
 */
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Fx.Flights;

/// <summary>Keeps a pool of flying images for each currency.</summary>
sealed class BurstEffectPoolService(BurstEffectPoolDatabase database)
    : PoolService<InventoryType, BurstEffectEntry, Image, GameObjectPool>(database)
{
    protected override string KeyWord => "type";

    protected override GameObjectPool CreatePool(InventoryType type, BurstEffectEntry entry, Template<Image> template)
    {
        var pool = GameObjectPool.CreatePool(template);
        pool.Allocate(entry.PreallocateCount);
        return pool;
    }
}

/*
 * Builds the pool for one kind of drop from its template and fills it in advance, so that early
 * requests needn't create new objects.
 */
using Tumbrix.Gameplay.Drops.Kinds;

namespace Tumbrix.Gameplay.Drops;

/// <summary>Keeps one pool for each kind of drop.</summary>
sealed class DropPoolService(DropPoolDatabase database) : PoolService<string, DropPoolEntry, ADrop, ComponentObjectPool<ADrop>>(database)
{
    protected override ComponentObjectPool<ADrop> CreatePool(string key, DropPoolEntry entry, Template<ADrop> template)
    {
        var pool = ComponentObjectPool<ADrop>.CreatePool(template);
        pool.Allocate(entry.PreallocateCount);
        return pool;
    }
}

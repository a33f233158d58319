namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>Keeps a pool of bullets for each look in the database.</summary>
sealed class GenericBulletPoolService(GenericBulletPoolDatabase database)
    : PoolService<string, GenericBulletEntry, BaseBullet, GameObjectPool>(database)
{
    protected override GameObjectPool CreatePool(string id, GenericBulletEntry entry, Template<BaseBullet> template) =>
        BulletPools.Of(template, entry.PreallocateCount);
}

/*
 * Finds or creates the pool of a bullet or effect template. Of asks for an existing pool first, so
 * preallocateCount matters only to the call that creates the pool; a larger count later adds
 * nothing.
 */
using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>Keeps one pool for each template, shared by everything that uses the template.</summary>
static class BulletPools
{
    public static GameObjectPool Of(Template template, int preallocateCount = 0)
    {
        if (GameObjectPool.GetPoolOfPrefab(template) is { } existing)
            return existing;
        var pool = GameObjectPool.CreatePool(template);
        pool.Allocate(preallocateCount);
        return pool;
    }

    public static GameObjectPool Plain(PrefabReferences prefabs) => Of(Assets.Get<Template>(prefabs.BulletPrefab)!, 20);

    public static GameObjectPool Boosted(PrefabReferences prefabs) => Of(Assets.Get<Template>(prefabs.BulletBoostedPrefab)!, 10);

    /// <summary>
    /// A bullet whose object belongs to no pool is left alone.
    /// </summary>
    public static void Return(BaseBullet bullet) => GameObjectPool.GetPoolOfInstance(bullet.Object)?.Push(bullet.Object);
}

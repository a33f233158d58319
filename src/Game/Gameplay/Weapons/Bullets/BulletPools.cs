using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>Gives everything that fires the same template one shared pool.</summary>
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

    public static void Return(BaseBullet bullet) => GameObjectPool.GetPoolOfInstance(bullet.Object)?.Push(bullet.Object);
}

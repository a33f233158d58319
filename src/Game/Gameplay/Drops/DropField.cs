using Tumbrix.Gameplay.Drops.Kinds;

namespace Tumbrix.Gameplay.Drops;

/// <summary>The drops that are out of their pools, from the oldest to the newest.</summary>
sealed class DropField(DropPoolService pools)
{
    readonly Transform root = new SceneObject("DropRoot").Transform;
    readonly OrderedDictionary<ADrop, ComponentObjectPool<ADrop>> homes = [];

    public IReadOnlyList<ADrop> Drops => homes.Keys;

    public bool Holds(ADrop drop) => homes.ContainsKey(drop);

    /// <summary>Puts a drop into the level. Returns null if the id has no pool.</summary>
    public ADrop? Place(string poolId, Vector3 position, DropData data, bool infiniteLifetime)
    {
        if (pools.GetPool(poolId) is not { } pool)
            return null;
        var drop = pool.Pop(position, Quaternion.Identity, root);
        homes.Add(drop, pool);
        drop.Init(data, infiniteLifetime);
        return drop;
    }

    /// <summary>Puts the drop back into its pool. Its tweens end first, or they would go on when the drop is reused.</summary>
    public void Return(ADrop drop)
    {
        if (!homes.Remove(drop, out var pool))
            return;
        Tween.KillAll(drop.Object);
        drop.StopAgeing();
        pool.Push(drop);
    }

    public void Clear()
    {
        while (homes.Count > 0)
            Return(Drops[^1]);
    }
}

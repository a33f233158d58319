namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>
/// The pools of the <see cref="FxPoolDatabase"/>. <c>Pop</c> returns null if the database lacks the effect or if the pool refuses a copy.
/// </summary>
public sealed class FxPoolService(FxPoolDatabase database) : PoolService<FxEnum, FxPoolEntry, FxObject, FxObjectPool>(database)
{
    readonly Dictionary<FxEnum, SimilarSpawnPreventionSettings> pendingSimilarSpawnSettings = [];

    public FxObject? Pop(FxEnum id, Vector3 position, Quaternion? rotation = null, Transform? parent = null) =>
        GetPool(id)?.Pop(position, rotation, parent);

    /// <param name="angle">In degrees.</param>
    internal FxObject? Pop(FxEnum id, Vector3 position, float angle, Transform? parent = null) =>
        Pop(id, position, Rotations.FromAngles(new(0, 0, angle)), parent);

    /// <summary>Limits how often similar copies of the effect are shown. Also works before the effect's pool exists.</summary>
    internal void SetSimilarSpawnPrevention(FxEnum id, SimilarSpawnPreventionSettings? settings)
    {
        if (settings is null)
            return;
        if (IsWarmedUp(id))
            GetPool(id)!.EnableSimilarSpawnPrevention(settings);
        else
            pendingSimilarSpawnSettings[id] = settings;
    }

    /// <summary>Disposes of these pools, also of those that are still loading.</summary>
    internal void DisposePools(IEnumerable<FxEnum> ids)
    {
        foreach (var id in ids)
            Withdraw(id)?.DisposePool();
    }

    protected override FxObjectPool CreatePool(FxEnum id, FxPoolEntry entry, Template<FxObject> template)
    {
        var pool = FxObjectPool.CreatePool(template);
        pool.Allocate(entry.PreallocateCount);
        if ((pendingSimilarSpawnSettings.Remove(id, out var pending) ? pending : entry.SimilarSpawns) is { } settings)
            pool.EnableSimilarSpawnPrevention(settings);
        return pool;
    }
}

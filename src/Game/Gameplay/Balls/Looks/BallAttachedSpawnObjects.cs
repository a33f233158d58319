using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Balls.Looks;

/// <summary>The objects that are attached to a ball, such as flames. They leave the field with the ball.</summary>
public sealed class BallAttachedSpawnObjects(SpawnObjectsManager spawnObjectsManager)
{
    readonly List<ISpawnObject> attached = [];

    public IReadOnlyList<ISpawnObject> AttachedSpawnObjects => attached;
    public bool HasAttachedSpawnObjects => attached.Count > 0;

    /// <summary>Whether an attached object has something to finish before the ball may burst.</summary>
    internal bool BlocksDestruction => attached.Exists(each => each is IBallDestroyBlocker { CanDestroyBall: false });

    public void AddSpawnObject(ISpawnObject spawnObject)
    {
        Forget(spawnObject);
        attached.Add(spawnObject);
        spawnObject.OnDestroyed += Forget;
    }

    public bool HasSpawnObject(SpawnObjectType type) => Find(type) != null;

    /// <summary>Takes off the oldest object of a type; false when there is none.</summary>
    public bool DespawnObject(SpawnObjectType type)
    {
        if (Find(type) is not { } found)
            return false;
        Despawn(found);
        return true;
    }

    internal void DespawnAllObjects()
    {
        while (attached is [var first, ..])
            Despawn(first);
    }

    ISpawnObject? Find(SpawnObjectType type)
    {
        foreach (var each in attached)
            if (each.SpawnObjectType == type)
                return each;
        return null;
    }

    void Despawn(ISpawnObject spawnObject)
    {
        Forget(spawnObject);
        spawnObjectsManager.DespawnObject(spawnObject);
    }

    void Forget(ISpawnObject spawnObject)
    {
        spawnObject.OnDestroyed -= Forget;
        attached.Remove(spawnObject);
    }
}

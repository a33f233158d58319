namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>One life of a spawn object, from its spawn until it is back in its pool.</summary>
sealed class DespawnRequest(BaseSpawnObject spawnedObject, SpawnObjectConfig config, Action<ISpawnObject> despawn)
{
    Tween timeout;
    Tween afterDamage;

    /// <summary>Raised before the object is disposed and goes back to its pool.</summary>
    public event Action<ISpawnObject>? OnDespawning;

    /// <summary>Raised when the object is back in its pool.</summary>
    public event Action? OnDespawned;

    public BaseSpawnObject SpawnedObject => spawnedObject;

    public bool EndsOn(SpawnDeactivationType reasons) => (config.DespawnType & reasons) != 0;

    public void Arm()
    {
        if (EndsOn(SpawnDeactivationType.OnTimeout))
            timeout = DespawnAfterDuration();
        if (EndsOn(SpawnDeactivationType.OnDamage | SpawnDeactivationType.OnDamageAndTimeOut))
            spawnedObject.OnDestroyed += OnUsedUp;
    }

    public void Complete()
    {
        timeout.Kill();
        afterDamage.Kill();
        spawnedObject.OnDestroyed -= OnUsedUp;
        OnDespawning?.Invoke(spawnedObject);
        spawnedObject.Dispose();
        GameObjectPool.GetPoolOfInstance(spawnedObject.Object)?.Push(spawnedObject.Object);
        OnDespawned?.Invoke();
    }

    void OnUsedUp(ISpawnObject _)
    {
        spawnedObject.OnDestroyed -= OnUsedUp;
        if (EndsOn(SpawnDeactivationType.OnDamage))
            despawn(spawnedObject);
        else
            afterDamage = DespawnAfterDuration();
    }

    Tween DespawnAfterDuration() => Tween.After(config.Duration, () => despawn(spawnedObject));
}

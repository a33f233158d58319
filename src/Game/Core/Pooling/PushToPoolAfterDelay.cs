namespace Tumbrix.Core.Pooling;

/// <summary>Returns its object to its <see cref="GameObjectPool"/> some seconds of game time after it was taken out.</summary>
public sealed class PushToPoolAfterDelay : Component
{
    public float DespawnAfter = 1;

    bool isDespawned;
    float lifeTime;

    protected override void OnEnable()
    {
        isDespawned = false;
        lifeTime = 0;
    }

    protected override void OnLateUpdate()
    {
        lifeTime += Time.Delta;
        if (isDespawned || lifeTime < DespawnAfter)
            return;
        isDespawned = true;
        GameObjectPool.GetPoolOfInstance(Object)?.Push(Object);
    }
}

/*
 * Gives field elements their common managers and a way to leave: DisposeSpawnObject lets the
 * element clean up in OnDestroyObject before the SpawnObjectsManager despawns it.
 */
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Elements;

/// <summary>A spawn object that can take itself off the field.</summary>
public abstract class BaseElementController : BaseSpawnObject
{
    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    [Inject]
    protected readonly SpawnObjectsManager SpawnObjectsManager = null!;

    [Inject]
    protected readonly AudioManager AudioManager = null!;

    public void DisposeSpawnObject()
    {
        OnDestroyObject();
        SpawnObjectsManager.DespawnObject(this);
    }
}

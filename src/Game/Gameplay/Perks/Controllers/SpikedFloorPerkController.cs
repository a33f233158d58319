/*
 * Spawns a floor for the first bonus and gives it as many chunks as the total bonus, with
 * fractions dropped. The spawn may finish later, so OnSpawned decides whether to adopt the floor.
 */
using Tumbrix.Gameplay.Perks.Spikes;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Perks.Controllers;

/// <summary>Keeps at most one spiked floor on the field.</summary>
sealed class SpikedFloorPerkController() : TotalPerkController(PerkType.SpikedFloor)
{
    [Inject]
    readonly SpawnObjectsManager spawnObjectsManager = null!;

    /// <summary>
    /// Null until a spawned floor is adopted, and again once it is despawned. Additions made in
    /// between each request another floor.
    /// </summary>
    SpikedFloorController? spikedFloorController;

    protected override void OnAdded(float sum)
    {
        if (spikedFloorController is not null)
            spikedFloorController.SetChunksAmount((int)BonusValue);
        else if (RemoteConfigsManager.SpawnObjectsConfig.Find(SpawnObjectType.SpikedFloor) is { } row)
            spawnObjectsManager.SpawnObject(row, new(), itemConfig: null, callback: OnSpawned);
    }

    protected override void OnRemoved()
    {
        if (BonusValue == 0 && spikedFloorController is not null)
            Despawn(spikedFloorController);
    }

    void OnSpawned(ISpawnObject spawnObject)
    {
        // A delayed floor may arrive when none is wanted any more, or when there is one already.
        if (spawnObject is not SpikedFloorController floor || BonusValue == 0 || spikedFloorController is not null)
        {
            spawnObjectsManager.DespawnObject(spawnObject);
            // The surplus floor's bonus is not lost: the floor already there is resized to the
            // current total.
            spikedFloorController?.SetChunksAmount((int)BonusValue);
            return;
        }

        spikedFloorController = floor;
        floor.OnDestroyed += Despawn;
        floor.SetChunksAmount((int)BonusValue);
    }

    void Despawn(ISpawnObject floor)
    {
        // Unsubscribing and clearing the field come first, so a destruction event raised by the
        // despawn can't lead back here.
        floor.OnDestroyed -= Despawn;
        spikedFloorController = null;
        spawnObjectsManager.DespawnObject(floor);
    }
}

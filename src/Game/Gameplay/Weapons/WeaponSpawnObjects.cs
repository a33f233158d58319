using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.Weapons.Configs;
using Tumbrix.Gameplay.Weapons.Looks;
using Tumbrix.Meta.Skins;

namespace Tumbrix.Gameplay.Weapons;

/// <summary>Keeps what a weapon's tier brings along, such as circling saws, on the field.</summary>
sealed class WeaponSpawnObjects
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly SpawnObjectsManager spawnObjectsManager = null!;

    [Inject]
    readonly WeaponSkinsManager weaponSkinsManager = null!;

    [Inject]
    readonly WeaponsPrefabsCollection weaponsPrefabsCollection = null!;

    readonly List<ISpawnRequest> spawnRequests = [];
    readonly List<ISpawnObject> spawnObjects = [];

    public void Refresh(WeaponItem? weapon)
    {
        spawnObjects.ForEach(spawnObjectsManager.DespawnObject);
        spawnObjects.Clear();
        spawnRequests.ForEach(request => request.Terminate());
        spawnRequests.Clear();

        if (weapon?.Config is not { Id: not (int)WeaponEnumId.Default } config)
            return;
        foreach (int id in config.TierAt(weapon.GetLevel() - 1).SpawnObjectIds)
        {
            if (remoteConfigsManager.SpawnObjectsConfig.Configs.FirstOrDefault(row => row.Id == id) is { } row)
                spawnRequests.Add(spawnObjectsManager.SpawnObject(row, new(), config, TryGetCustomSpawnType(config), spawnObjects.Add));
        }
    }

    public SpawnObjectType? TryGetCustomSpawnType(WeaponConfig config) =>
        config.Id == (int)WeaponEnumId.Saw
            ? weaponsPrefabsCollection.Find(weaponSkinsManager.CurrentWeaponSkinId)?.CustomSpawnObjectType
            : null;
}

/*
 * Replaces the weapon's objects on each refresh: it despawns the old ones, terminates the
 * outstanding requests and then requests a spawn for each object id of the current tier. Finished
 * spawns arrive through the Keep callback, which stores them for the next clean-up. For null or
 * the default weapon, a refresh only clears.
 */
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.Weapons.Configs;
using Tumbrix.Gameplay.Weapons.Looks;
using Tumbrix.Meta.Skins;

namespace Tumbrix.Gameplay.Weapons;

/// <summary>Keeps the objects that belong to a weapon's tier, such as circling saws, on the field.</summary>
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
    /// <summary>
    /// Each Keep callback compares the number of its own refresh with this one to tell whether it
    /// is outdated.
    /// </summary>
    int latestRefresh;

    public void Refresh(WeaponItem? weapon)
    {
        int refresh = ++latestRefresh;
        spawnObjects.ForEach(spawnObjectsManager.DespawnObject);
        spawnObjects.Clear();
        spawnRequests.ForEach(request => request.Terminate());
        spawnRequests.Clear();
        if (weapon?.Config is not { Id: not (int)WeaponEnumId.Default } config)
            return;
        // Levels count from 1 and tiers from 0. Ids without a config row are skipped below.
        foreach (var row in config.TierAt(weapon.GetLevel() - 1).SpawnObjectIds.Select(remoteConfigsManager.SpawnObjectsConfig.Find))
        {
            if (row is not null && spawnObjectsManager.SpawnObject(row, new(), config, TryGetCustomSpawnType(config), Keep) is { } request)
                spawnRequests.Add(request);
        }

        // A spawn whose delay is already running can't be withdrawn, so the object can appear after the next refresh.
        void Keep(ISpawnObject spawned)
        {
            if (refresh == latestRefresh)
                spawnObjects.Add(spawned);
            else
                spawnObjectsManager.DespawnObject(spawned);
        }
    }

    /// <summary>
    /// Only the saw takes its type from the current skin; the result is null for other weapons or
    /// if the skin's look isn't found.
    /// </summary>
    public SpawnObjectType? TryGetCustomSpawnType(WeaponConfig config) =>
        config.Id == (int)WeaponEnumId.Saw
            ? weaponsPrefabsCollection.Find(weaponSkinsManager.CurrentWeaponSkinId)?.CustomSpawnObjectType
            : null;
}

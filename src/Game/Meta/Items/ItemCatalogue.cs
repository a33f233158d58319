/*
 * Gathers the item configurations from the remote configs and from the defence and drone managers,
 * and pairs each with its kind and id. Each call of InDisplayOrder collects them anew.
 */
using Tumbrix.Gameplay.Drones;
using Tumbrix.Gameplay.Modes.Bridge;

namespace Tumbrix.Meta.Items;

/// <summary>The configurations of all items on offer, owned or not.</summary>
sealed class ItemCatalogue
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly DefenceManager defenceManager = null!;

    /// <summary>
    /// May be null; the catalogue then has no drones.
    /// </summary>
    [Inject]
    readonly DroneManager? droneManager;

    /// <summary>
    /// Kinds follow the numbers of ItemType, so weapons (1) come before abilities (3); the unlock
    /// level only decides between equal display orders.
    /// </summary>
    public IEnumerable<(AItemConfig Config, ItemType Type, int Id)> InDisplayOrder() =>
        from config in Configs()
        let item = config.GetKindAndId()
        orderby item.Type, config.DisplayOrder, config.UserLevelToUnlock
        select (config, item.Type, item.Id);

    AItemConfig[] Configs() =>
        [
            remoteConfigsManager.ShockWaveConfig,
            remoteConfigsManager.BarrierConfig,
            remoteConfigsManager.TurretConfig,
            .. remoteConfigsManager.WeaponsConfig.WeaponConfigs.Where(config => config.IsAvailable),
            .. defenceManager.EnabledDefencesConfigs,
            .. remoteConfigsManager.UltimatesConfig.Configs,
            .. droneManager?.EnabledDronesConfigs ?? [],
        ];
}

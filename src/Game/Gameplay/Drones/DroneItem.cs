/*
 * Ties an item to one drone: the constructor's id goes into its DroneData, and Init fetches the
 * TConfig that Config exposes as an ADroneConfig.
 */
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Drones;

public abstract class DroneItem(int id) : AItem(new DroneData { ItemType = ItemType.Drone, DroneId = id })
{
    public override ItemType ItemType => ItemType.Drone;
    internal DroneData DroneData => (DroneData)Data;
    public ADroneConfig? Config => BaseConfig as ADroneConfig;
}

public abstract class DroneItem<TConfig>(int id) : DroneItem(id)
    where TConfig : ADroneConfig, new()
{
    public override void Init() => BaseConfig = RemoteConfigs.GetItemOrDefault<TConfig>();
}

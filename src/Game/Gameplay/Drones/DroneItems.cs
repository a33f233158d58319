using Tumbrix.Gameplay.Drones.Catcher;
using Tumbrix.Gameplay.Drones.Merger;
using Tumbrix.Gameplay.Drones.Miner;
using Tumbrix.Gameplay.Drones.Stunner;
using Tumbrix.Gameplay.Drones.Twins;

namespace Tumbrix.Gameplay.Drones;

public sealed class MinerDroneItem() : DroneItem((int)DroneType.Miner)
{
    public override void Init() => BaseConfig = RemoteConfigs.GetItemOrDefault<MinerDroneConfig>();
}

public sealed class TwinsDroneItem() : DroneItem((int)DroneType.Twins)
{
    public override void Init() => BaseConfig = RemoteConfigs.GetItemOrDefault<TwinsDroneConfig>();
}

public sealed class MergerDroneItem() : DroneItem((int)DroneType.Merger)
{
    public override void Init() => BaseConfig = RemoteConfigs.GetItemOrDefault<MergerDroneConfig>();
}

/// <summary>Has no power level and no name in analytics.</summary>
public sealed class StunnerDroneItem() : DroneItem(Id)
{
    public const int Id = 2100;

    public override void Init() => BaseConfig = RemoteConfigs.GetItemOrDefault<StunnerDroneConfig>();
}

/// <summary>Has no power level and no name in analytics.</summary>
public sealed class CatcherDroneItem() : DroneItem(Id)
{
    public const int Id = 2101;

    public override void Init() => BaseConfig = RemoteConfigs.GetItemOrDefault<CatcherDroneConfig>();
}

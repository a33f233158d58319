using Tumbrix.Gameplay.Drones.Catcher;
using Tumbrix.Gameplay.Drones.Merger;
using Tumbrix.Gameplay.Drones.Miner;
using Tumbrix.Gameplay.Drones.Stunner;
using Tumbrix.Gameplay.Drones.Twins;

namespace Tumbrix.Gameplay.Drones;

public sealed class MinerDroneItem() : DroneItem<MinerDroneConfig>((int)DroneType.Miner);

public sealed class TwinsDroneItem() : DroneItem<TwinsDroneConfig>((int)DroneType.Twins);

public sealed class MergerDroneItem() : DroneItem<MergerDroneConfig>((int)DroneType.Merger);

/// <summary>The stunner has no power level and no name in analytics.</summary>
public sealed class StunnerDroneItem() : DroneItem<StunnerDroneConfig>(Id)
{
    public const int Id = 2100;
}

/// <summary>The catcher has no power level and no name in analytics.</summary>
public sealed class CatcherDroneItem() : DroneItem<CatcherDroneConfig>(Id)
{
    public const int Id = 2101;
}

namespace Tumbrix.Gameplay.Drones;

[NotYet("It finds no configuration.")]
public sealed class MinerDroneItem() : DroneItem((int)DroneType.Miner);

[NotYet("It finds no configuration.")]
public sealed class TwinsDroneItem() : DroneItem((int)DroneType.Twins);

[NotYet("It finds no configuration.")]
public sealed class MergerDroneItem() : DroneItem((int)DroneType.Merger);

/// <summary>Has no power level and no name in analytics.</summary>
[NotYet("It finds no configuration.")]
public sealed class StunnerDroneItem() : DroneItem(Id)
{
    public const int Id = 2100;
}

/// <summary>Has no power level and no name in analytics.</summary>
[NotYet("It finds no configuration.")]
public sealed class CatcherDroneItem() : DroneItem(Id)
{
    public const int Id = 2101;
}

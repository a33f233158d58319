using Tumbrix.Gameplay.Drones.Flight;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Drones;

/// <summary>What the configurations of all drones have in common.</summary>
public abstract class ADroneConfig()
    : AGearConfig(levelToUnlock: 1, PriceTable.Of(InventoryType.ShardSpectral, "40", "1000", "4000", "8000", "16000"))
{
    [ShortKey("A")]
    public bool IsDroneEnabled;

    [ShortKey("B")]
    public int OrderToDisplay;

    /// <summary>The id of the drone's look in <see cref="ItemsViewInfoContainer"/>.</summary>
    [ShortKey("X")]
    public string IconName = "";

    internal bool IsEnabled => IsDroneEnabled;
    public abstract int Id { get; }
    public abstract DroneTier[] TiersData { get; }

    /// <summary>The flight plans. Only the first is used.</summary>
    public virtual MoveStatesDictionary[] DroneStates => [];

    public override int DisplayOrder => OrderToDisplay;

    public override UpgradeType GetUpgradeType() => ItemType.Drone.GetUpgradeTypeOrNone(Id);
}

public abstract class ADroneConfig<TTier> : ADroneConfig
    where TTier : DroneTier
{
    [ShortKey("_T"), Replace]
    public TTier[] TiersConfigs = [];

    public override DroneTier[] TiersData => TiersConfigs;
}

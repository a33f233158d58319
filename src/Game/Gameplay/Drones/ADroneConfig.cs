using Tumbrix.Gameplay.Drones.Flight;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Drones;

/// <summary>What the configurations of all drones tell.</summary>
public abstract class ADroneConfig : AItemConfig
{
    [ShortKey("A")]
    public bool IsDroneEnabled;

    [ShortKey("_A"), Replace]
    public Currencies<string>[] UpgradePrices = PriceTable.Of(InventoryType.ShardSpectral, "40", "1000", "4000", "8000", "16000");

    [ShortKey("B")]
    public int OrderToDisplay;

    [ShortKey("U")]
    public int LevelToUnlock = 1;

    [ShortKey("S")]
    public float StartStat;

    [ShortKey("P")]
    public float UpgradeStat = 1;

    /// <summary>The id of its look in <see cref="ItemsViewInfoContainer"/>.</summary>
    [ShortKey("X")]
    public string IconName = "";

    internal bool IsEnabled => IsDroneEnabled;
    public abstract int Id { get; }
    public abstract DroneTier[] TiersData { get; }

    /// <summary>Only the first table is flown.</summary>
    public virtual MoveStatesDictionary[] DroneStates => [];

    public override Currencies<string>[] Prices => UpgradePrices;
    public override int DisplayOrder => OrderToDisplay;
    public override int UserLevelToUnlock => LevelToUnlock;
    public override float StartStatValue => StartStat;
    public override float UpgradeStatMultiplier => UpgradeStat;

    public override UpgradeType GetUpgradeType() => ItemType.Drone.GetUpgradeTypeOrNone(Id);
}

using Tumbrix.Meta.Items;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Drones.Stunner;

/// <summary>The drone that sets off bursts around itself.</summary>
public sealed class StunnerDroneConfig : ADroneConfig<DroneTier>
{
    [ShortKey("W")]
    public int DroneId = StunnerDroneItem.Id;

    /// <summary>The time between two bursts, for each tier. The last entry also serves higher tiers.</summary>
    [ShortKey("C"), Replace]
    public float[] SpawnStunEachSeconds = [2];

    /// <summary>The burst for each tier, as an id in <c>SpawnObjectsConfig</c>. The last entry also serves higher tiers.</summary>
    [ShortKey("O"), Replace]
    public int[] SpawnObjectConfig = [11];

    public StunnerDroneConfig()
    {
        UpgradePrices = PriceTable.Of(InventoryType.Diamond, "0", "100", "400", "800", "1600");
        IconName = "ultimate_icon_BFG";
        OrderToDisplay = 2;
    }

    public override int Id => DroneId;
    public override string MinVersion => "4.1.0.0";
}

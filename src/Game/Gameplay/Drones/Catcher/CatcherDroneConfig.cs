using Tumbrix.Meta.Items;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Drones.Catcher;

/// <summary>The drone that nets small balls and wears them down. Its lists go by tier; the last entry also serves higher tiers.</summary>
public sealed class CatcherDroneConfig : ADroneConfig<DroneTier>
{
    [ShortKey("W")]
    public int DroneId = CatcherDroneItem.Id;

    [ShortKey("M"), Replace]
    public int[] MaxBalls = [3];

    /// <summary>The drone's speed with one ball in the net, with two, and so on, as shares of its top speed.</summary>
    [ShortKey("E"), Replace]
    public float[][] Speed =
    [
        [0.5f, 0.3f, 0.1f],
    ];

    [ShortKey("R"), Replace]
    public float[] CatchRadius = [1];

    /// <summary>The damage to each ball in a second.</summary>
    [ShortKey("D"), Replace]
    public string[] DamageFormulas = ["{dps}*0.02"];

    [ShortKey("Q")]
    public float DamageCooldown = 0.025f;

    [ShortKey("C"), Replace, NotRead]
    public float[] SpawnStunEachSeconds = [2];

    [ShortKey("O"), Replace, NotRead]
    public int[] SpawnObjectConfig = [5];

    public CatcherDroneConfig()
    {
        UpgradePrices = PriceTable.Of(InventoryType.Diamond, "0", "100", "400", "800", "1600");
        IconName = "ultimate_icon_BFG";
        OrderToDisplay = 1;
    }

    public override int Id => DroneId;
    public override string MinVersion => "4.1.0.0";
}

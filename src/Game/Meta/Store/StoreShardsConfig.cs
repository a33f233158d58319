using Tumbrix.Meta.Wallet;
using static Tumbrix.Meta.Wallet.ItemPlacement;

namespace Tumbrix.Meta.Store;

/// <summary>The shop's daily shards: a free pack, a pack for a video and three packs for diamonds.</summary>
public sealed class StoreShardsConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool Enabled;

    /// <summary>How many free packs a new player has before the first daily offers. Each day's offers bring one free pack.</summary>
    [ShortKey("B")]
    public int FreeCounts;

    /// <summary>
    /// How many packs a new player can get for videos before the first daily offers. Each day's offers bring one such pack. With a
    /// negative number, there is never a limit.
    /// </summary>
    [ShortKey("C")]
    [Within(-1)]
    public int AdsCount = 1;

    [ShortKey("E")]
    public int SmallShardsPackDiamondPrice = 50;

    [ShortKey("F")]
    public int MediumShardsPackDiamondPrice = 150;

    [ShortKey("G")]
    public int BigShardsPackDiamondPrice = 300;

    [ShortKey("H")]
    public InventoryType FreeShardsID = InventoryType.ShardWeaponDefault;

    /// <summary>The shards from which the three packs for diamonds are drawn.</summary>
    [ShortKey("I"), Replace]
    public List<InventoryType> RandomShardsIDs = [];

    [ShortKey("J")]
    public string FreeShardsCount = "9";

    [ShortKey("K")]
    public string SmallShardsCount = "15";

    [ShortKey("L")]
    public string MediumShardsCount = "25";

    [ShortKey("M")]
    public string BigShardsCount = "50";

    [ShortKey("N")]
    public int UnlockAtLevel = 6;

    public override string MinVersion => "3.9.0.0";
    public override string BuiltInJsonText => LocalCopyText;

    internal DiamondTrade PackOf(StoreShardsButtonType size) =>
        size switch
        {
            StoreShardsButtonType.Small => new(SmallShardsPackDiamondPrice, SmallShardsCount.Compute(), store_small_shards_pack),
            StoreShardsButtonType.Medium => new(MediumShardsPackDiamondPrice, MediumShardsCount.Compute(), store_medium_shards_pack),
            _ => new(BigShardsPackDiamondPrice, BigShardsCount.Compute(), store_big_shards_pack),
        };
}

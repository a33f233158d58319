using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Store;

/// <summary>The shop's coins: three packs for diamonds, and one for a video. The formulas calculate the number of coins.</summary>
public sealed class StoreCoinsConfig : RemoteConfigs
{
    /// <summary>How many videos the player can watch before waiting for more; negative for no limit.</summary>
    [ShortKey("A")]
    [Within(-1)]
    public int AdsCount = 2;

    /// <summary>Seconds until one more video is available.</summary>
    [ShortKey("B")]
    public int AdsCooldown = 86400;

    [ShortKey("C")]
    public int SmallCoinsPackDiamondPrice = 300;

    [ShortKey("D")]
    public int MediumCoinsPackDiamondPrice = 1500;

    [ShortKey("E")]
    public int BigCoinsPackDiamondPrice = 12000;

    [ShortKey("F")]
    public string FreeCoinsPackDiamondFormula = "{clc}*1.5";

    [ShortKey("G")]
    public string SmallCoinsPackDiamondFormula = "{clc}*5";

    [ShortKey("H")]
    public string MediumCoinsPackDiamondFormula = "{clc}*30";

    [ShortKey("I")]
    public string BigCoinsPackDiamondFormula = "{clc}*300";

    [ShortKey("J")]
    public bool Enabled = true;

    public override string MinVersion => "3.9.0.0";

    internal DiamondTrade PackOf(StoreCoinsType size) =>
        size switch
        {
            StoreCoinsType.Small => new(
                SmallCoinsPackDiamondPrice,
                SmallCoinsPackDiamondFormula.Compute(),
                ItemPlacement.store_small_coins_pack,
                ItemSubPlacement.store_small_coins_pack
            ),
            StoreCoinsType.Medium => new(
                MediumCoinsPackDiamondPrice,
                MediumCoinsPackDiamondFormula.Compute(),
                ItemPlacement.store_medium_coins_pack,
                ItemSubPlacement.store_medium_coins_pack
            ),
            _ => new(
                BigCoinsPackDiamondPrice,
                BigCoinsPackDiamondFormula.Compute(),
                ItemPlacement.store_big_coins_pack,
                ItemSubPlacement.store_big_coins_pack
            ),
        };
}

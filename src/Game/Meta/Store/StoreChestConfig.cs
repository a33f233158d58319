using Tumbrix.Meta.Rewards;

namespace Tumbrix.Meta.Store;

/// <summary>The prices and contents of the shop's silver and gold chests, and how often a video pays for a silver chest.</summary>
public sealed class StoreChestConfig : RemoteConfigs
{
    /// <summary>How many videos the player can watch before waiting for more; negative for no limit.</summary>
    [ShortKey("A")]
    [Within(-1)]
    public int AdsCount = 1;

    /// <summary>Seconds until the player can watch one more video.</summary>
    [ShortKey("B")]
    public int AdsCooldown = 86400;

    /// <summary>The price of the silver chest.</summary>
    [ShortKey("C")]
    public int SmallChestDiamondPrice = 50;

    /// <summary>The price of the gold chest.</summary>
    [ShortKey("D")]
    public int BigChestDiamondPrice = 300;

    [ShortKey("E")]
    public bool KeysEnabled;

    [ShortKey("_R"), Replace]
    public List<SerializableKeyValuePair<string, CurrenciesReward[]>> ShopChestRewards = [];

    [ShortKey("_P"), Replace]
    public List<SerializableKeyValuePair<string, CurrenciesReward[]>> ShopPremiumChestRewards = [];

    public override string MinVersion => "4.2.0.0";
    public override string BuiltInJsonText => LocalCopyText;
}

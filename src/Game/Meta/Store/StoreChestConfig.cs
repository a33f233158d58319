using Tumbrix.Meta.Rewards;

namespace Tumbrix.Meta.Store;

/// <summary>The shop's silver and gold chest: what they cost and hold, and how often the silver one comes for a video.</summary>
public sealed class StoreChestConfig : RemoteConfigs
{
    /// <summary>Negative for no limit.</summary>
    [ShortKey("A")]
    [Within(-1)]
    public int AdsCount = 1;

    /// <summary>Seconds until one video is back.</summary>
    [ShortKey("B")]
    public int AdsCooldown = 86400;

    [ShortKey("C")]
    public int SmallChestDiamondPrice = 50;

    [ShortKey("D")]
    public int BigChestDiamondPrice = 300;

    [ShortKey("E")]
    public bool KeysEnabled;

    [ShortKey("_R"), Replace]
    public List<SerializableKeyValuePair<string, CurrenciesReward[]>> ShopChestRewards = [];

    [ShortKey("_P"), Replace]
    public List<SerializableKeyValuePair<string, CurrenciesReward[]>> ShopPremiumChestRewards = [];

    public override string MinVersion => "4.2.0.0";

    public override string BuiltInJsonText =>
        $$"""{ "A": 1, "B": 86400, "C": 100, "D": 750, "E": true, "_R": {{FiveSlotsOf("2")}}, "_P": {{FiveSlotsOf("20")}} }""";

    /// <summary>A table in which every slot is any item's shards, all equally likely.</summary>
    static string FiveSlotsOf(string amount)
    {
        int[] shards = [167, 163, 164, 160, 162, 168, 161, 166, 165];
        string types = string.Join(", ", shards.Select(shard => $$"""{ "K": {{shard}}, "V": { "K": 1, "V": "{{amount}}" } }"""));
        return $$"""[{ "K": "IIF({lvl}>=1,'1','0')", "V": [{ "A": [{ "K": 1, "V": 5 }], "B": [{{types}}], "C": false }] }]""";
    }
}

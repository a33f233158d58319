using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Chests;

/// <summary>The chest that a boss leaves. It sees the number of the level after the boss's.</summary>
public sealed class BossChestConfig : RemoteConfigs
{
    [ShortKey("_R"), Replace]
    public SerializableKeyValuePair<string, CurrenciesReward[]>[] BossChestReward = [];

    /// <summary>Real seconds for which it lies where the boss fell.</summary>
    [ShortKey("W")]
    public float WaitTime = 1;

    public override string MinVersion => "3.9.0.0";

    public override string BuiltInJsonText =>
        $$"""
            { "_R": [
              {{Entry("=6", 8, 13, 18, Shards(2))}},
              {{Entry("=11", 8, 13, 18, Shards(2))}},
              {{Entry("=16", 5, 10, 15, Shards(3))}},
              {{Entry("=21", 5, 10, 15, Shards(3))}},
              {{Entry(">22", 5, 8, 13, $"{Shards(5, 25)}, {Shards(6, 50)}, {Shards(7, 50)}, {Shards(8, 25)}")}}
            ] }
            """;

    static string Shards(int count, int weight = 1) => ChestTableText.Pick(InventoryType.ShardUltimateLaser, count, weight);

    static string Entry(string level, int few, int some, int many, string shards) =>
        ChestTableText.Entry(
            $"IIF({{lvl}}{level},'1','0')",
            ChestTableText.Slots(
                1,
                ChestTableText.Pick(InventoryType.Diamond, few),
                ChestTableText.Pick(InventoryType.Diamond, some),
                ChestTableText.Pick(InventoryType.Diamond, many),
                ChestTableText.Pick(InventoryType.Coin, "({clc}*0.75)"),
                ChestTableText.Pick(InventoryType.Coin, "({clc}*1)"),
                ChestTableText.Pick(InventoryType.Coin, "({clc}*1.25)")
            ),
            ChestTableText.Slots(1, shards)
        );
}

using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Wallet;
using static Tumbrix.Meta.Chests.ChestTableText;

namespace Tumbrix.Meta.Chests;

/// <summary>The chest that is free after a wait, for a game whose shop sells no shards.</summary>
public sealed class FreeChestConfig : RemoteConfigs
{
    [ShortKey("A")]
    public int BaseRewardDiamonds = 100;

    [ShortKey("B")]
    public int MaxRandomDiamonds = 55;

    /// <summary>Hours, from the fourth chest on.</summary>
    [ShortKey("C")]
    public int FreeChestCooldown = 24;

    [ShortKey("D")]
    public int UnlockAtLevel = 6;

    /// <summary>How many more chests are offered for a video after one was opened, whatever its kind.</summary>
    [ShortKey("E")]
    public int MaxBonusChests = 1;

    [ShortKey("_R"), Replace]
    public SerializableKeyValuePair<string, CurrenciesReward[]>[] FreeChestRewards = [];

    public override string MinVersion => "3.8.0.0";

    public override string BuiltInJsonText =>
        $$"""{ "A": 100, "B": 55, "C": 24, "D": 6, "E": 1, "_R": [{{Entry("IIF({lvl}>=1,'1','0')", Money, Shards)}}] }""";

    static string Money =>
        Slots(
            1,
            Pick(InventoryType.Diamond, 10, weight: 20),
            Pick(InventoryType.Diamond, 20, weight: 20),
            Pick(InventoryType.Diamond, 30, weight: 20),
            Pick(InventoryType.Coin, "({clc}*2.5)", weight: 10),
            Pick(InventoryType.Coin, "({clc}*3)", weight: 10),
            Pick(InventoryType.Coin, "({clc}*3.5)", weight: 10)
        );

    static string Shards =>
        Slots(
            1,
            Pick(InventoryType.ShardWeaponDefault, 7, weight: 25),
            Pick(InventoryType.ShardWeaponDefault, 8, weight: 50),
            Pick(InventoryType.ShardWeaponDefault, 9, weight: 50),
            Pick(InventoryType.ShardWeaponDefault, 10, weight: 25)
        );
}

using Tumbrix.Meta.Rewards;

namespace Tumbrix.Meta.Chests;

/// <summary>The chest that is free after a wait. The menu offers it only if the shop's daily shards are switched off.</summary>
public sealed class FreeChestConfig : RemoteConfigs
{
    [ShortKey("A"), NotRead]
    public int BaseRewardDiamonds = 100;

    [ShortKey("B"), NotRead]
    public int MaxRandomDiamonds = 55;

    /// <summary>The hours of waiting after the fourth chest and after each later one.</summary>
    [ShortKey("C")]
    public int FreeChestCooldown = 24;

    [ShortKey("D")]
    public int UnlockAtLevel = 6;

    /// <summary>The highest number of additional chests that the chest popup offers.</summary>
    [ShortKey("E")]
    public int MaxBonusChests = 1;

    [ShortKey("_R"), Replace]
    public SerializableKeyValuePair<string, CurrenciesReward[]>[] FreeChestRewards = [];

    public override string MinVersion => "3.8.0.0";
    public override string BuiltInJsonText => LocalCopyText;
}

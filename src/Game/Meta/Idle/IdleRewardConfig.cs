using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Idle;

/// <summary>What the player earns while away, and by quick earnings.</summary>
public sealed class IdleRewardConfig : RemoteConfigs
{
    [ShortKey("E")]
    public bool IsEnabled = true;

    [ShortKey("L")]
    public int MinLevelToStart = 6;

    [ShortKey("M")]
    public int MinIdleSeconds = 600;

    [ShortKey("X")]
    public int MaxIdleSeconds = 43200;

    /// <summary>How many seconds of earnings the player has when idle earnings begin.</summary>
    [ShortKey("I")]
    public int FirstRewardSeconds = 3600;

    [ShortKey("C")]
    public int MaxQuickEarningsPerDay = 2;

    /// <summary>Quick earnings pay what the player would earn in this many seconds of absence.</summary>
    [ShortKey("S")]
    public int SecondsForQuickReward = 14400;

    /// <summary>Coins per minute. A row applies if the formula in its key is empty or gives 1.</summary>
    [ShortKey("_C")]
    public SerializableKeyValuePair<string, CurrenciesReward[]>[] IdleCoinRewards =
    [
        new("", [new() { UniqueQuantityWeights = [new(1, 1)], TypeWeights = [new(InventoryType.Coin, new(1, "{cmc}/440/5+1.666"))] }]),
    ];

    [ShortKey("_R")]
    public SerializableKeyValuePair<string, CurrenciesReward[]>[] IdleOtherRewards = [];

    public override string MinVersion => "3.9.0.0";
    public override string BuiltInJsonText => LocalCopyText;
}

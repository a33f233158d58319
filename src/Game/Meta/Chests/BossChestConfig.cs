using Tumbrix.Meta.Rewards;

namespace Tumbrix.Meta.Chests;

/// <summary>The chest that a boss leaves. In its formulas, the level number is that of the next level.</summary>
public sealed class BossChestConfig : RemoteConfigs
{
    [ShortKey("_R"), Replace]
    public SerializableKeyValuePair<string, CurrenciesReward[]>[] BossChestReward = [];

    /// <summary>Seconds, in real time, before the chest flies to the middle of the screen.</summary>
    [ShortKey("W")]
    public float WaitTime = 1;

    public override string MinVersion => "3.9.0.0";
    public override string BuiltInJsonText => LocalCopyText;
}

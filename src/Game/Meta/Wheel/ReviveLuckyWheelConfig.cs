using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Wheel;

/// <summary>The wheel that may be spun while a revive is offered.</summary>
public sealed class ReviveLuckyWheelConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    [ShortKey("B")]
    public int LevelToUnlock = 2;

    /// <summary>Steps[n] applies after n revives, and the last step after more. Free revives of early levels don't count.</summary>
    [ShortKey("C")]
    public ReviveLuckyWheelStep[] Steps = [];

    /// <summary>For each booster, a formula for the coins that replace it while boosters can't be used.</summary>
    [ShortKey("D")]
    public SerializableDictionary<InventoryType, string> AlternativeRewards = new()
    {
        [InventoryType.BoosterShield] = "{clc}*0.5",
        [InventoryType.BoosterFastCharge] = "{clc}*0.75",
        [InventoryType.BoosterExtraCannon] = "{clc}*1",
        [InventoryType.BoosterDoubleDamage] = "{clc}*1.25",
    };
}

public sealed class ReviveLuckyWheelStep
{
    [ShortKey("A")]
    public int SpinCount;

    /// <summary>The sectors in order, all equally likely.</summary>
    [ShortKey("B")]
    public ReviveLuckyWheelSlot[] Slots = [];
}

public sealed class ReviveLuckyWheelSlot
{
    [ShortKey("A")]
    public ReviveLuckyWheelRewardType Type = ReviveLuckyWheelRewardType.Currency;

    [ShortKey("B")]
    public InventoryType CurrencyType;

    [ShortKey("C")]
    public int Amount = 1;

    /// <summary>The amount, when the currency is coins.</summary>
    [ShortKey("D")]
    public string Formula = "";
}

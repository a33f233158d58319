using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers.Sources;

/// <summary>The packs of shards that unlock an item, and when each is offered.</summary>
public sealed class PredefinedTimedOffersConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool Enabled;

    [ShortKey("B")]
    public List<TimedOfferTrigger> Triggers = [TimedOfferTrigger.GameLaunch];

    [ShortKey("C")]
    public int DurationHours = 24;

    [ShortKey("D")]
    public int RewardShardsCount = 10;

    [ShortKey("E")]
    public Currencies<int> OtherRewards = new() { Resources = { [InventoryType.Diamond] = 250, [InventoryType.Vuvarur] = 5 } };

    [ShortKey("F")]
    public UnlockCondition[] ConditionsPerShard =
    [
        new() { Condition = "IIF({lvl}>=11,'1','0')", ShardType = InventoryType.ShardAbilityShockWave },
        new() { Condition = "IIF({lvl}>=30,'1','0')", ShardType = InventoryType.ShardWeaponBoomerang },
        new() { Condition = "IIF({lvl}>=45,'1','0')", ShardType = InventoryType.ShardUltimateBfg },
    ];

    [ShortKey("G")]
    public string CoinRewardFormula = "{clc}*5";

    /// <summary>Whether the purchase of a pack can be followed by another offer of the same shards.</summary>
    [ShortKey("H")]
    public bool DoubleConversion = true;

    [ShortKey("I")]
    public int OfferValue = 180;

    public override string MinVersion => "3.9.0.0";
    public override string BuiltInJsonText => LocalCopyText;

    public sealed class UnlockCondition
    {
        /// <summary>A formula that gives 1 when the pack may be offered.</summary>
        [ShortKey("A")]
        public string Condition = "";

        [ShortKey("B")]
        public InventoryType ShardType;
    }
}

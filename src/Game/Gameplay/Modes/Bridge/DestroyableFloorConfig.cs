using Tumbrix.Meta.Rewards;

namespace Tumbrix.Gameplay.Modes.Bridge;

/// <summary>The levels that are played on a bridge.</summary>
public sealed class DestroyableFloorConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    /// <summary>The bridge's health where it is no item.</summary>
    [ShortKey("B")]
    public string FloorHpFormula = "";

    /// <summary>The share of that health which is added for each collapse on the same level.</summary>
    [ShortKey("C")]
    public float IncreaseFloorHpEachDeath;

    /// <summary>How many boosters are free on bridge levels.</summary>
    [ShortKey("D")]
    public int FreeBoostersCount;

    [ShortKey("E")]
    public bool DisableForceSpawnPowerUpBallOnDestroyableFloorLevels;

    [ShortKey("F")]
    public bool SetPowerUpBallValueAsLevelNumberOnDestroyableFloorLevels;

    /// <summary>A power-up ball that lands costs the bridge a single point.</summary>
    [ShortKey("G")]
    public bool UsePowerUpBallMinDamageOnDestroyableFloorLevels;

    /// <summary>The share of its full health that a revive gives the floor back. At 0 a broken floor ends the run at once.</summary>
    [ShortKey("H")]
    public float RestoreFloorHpOnRevive;

    /// <summary>The seconds after a revive in which nothing harms it.</summary>
    [ShortKey("I")]
    public float RestoreFloorImmortalityDuration;

    [ShortKey("J"), Replace]
    public SerializableKeyValuePair<string, CurrenciesReward[]>[] ChestReward = [];

    /// <summary>How many bridge levels begin with an explanation.</summary>
    [ShortKey("K")]
    public int IntroCount = 3;

    public override string MinVersion => "1.0.0.0";
}

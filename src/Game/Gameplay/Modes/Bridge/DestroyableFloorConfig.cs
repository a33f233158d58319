using Tumbrix.Meta.Rewards;

namespace Tumbrix.Gameplay.Modes.Bridge;

/// <summary>The settings of the levels that are played on a bridge.</summary>
public sealed class DestroyableFloorConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    /// <summary>The bridge's health while the bridge defence is switched off.</summary>
    [ShortKey("B")]
    public string FloorHpFormula = "";

    /// <summary>
    /// The share of <see cref="FloorHpFormula"/> that is added for each collapse on the same level.
    /// Has no effect unless <see cref="RestoreFloorHpOnRevive"/> is 0.
    /// </summary>
    [ShortKey("C")]
    public float IncreaseFloorHpEachDeath;

    /// <summary>How many boosters are free on bridge levels, counted over the whole game.</summary>
    [ShortKey("D")]
    public int FreeBoostersCount;

    [ShortKey("E")]
    public bool DisableForceSpawnPowerUpBallOnDestroyableFloorLevels;

    [ShortKey("F")]
    public bool SetPowerUpBallValueAsLevelNumberOnDestroyableFloorLevels;

    /// <summary>Whether a power-up ball that lands costs the bridge only one hit point.</summary>
    [ShortKey("G")]
    public bool UsePowerUpBallMinDamageOnDestroyableFloorLevels;

    /// <summary>
    /// The share of its full health that the floor gets back when a revive mends it. At 0, the level is lost when the floor breaks.
    /// </summary>
    [ShortKey("H")]
    public float RestoreFloorHpOnRevive;

    /// <summary>For this many seconds after a revive has mended the floor, nothing harms it.</summary>
    [ShortKey("I")]
    public float RestoreFloorImmortalityDuration;

    [ShortKey("J"), Replace]
    public SerializableKeyValuePair<string, CurrenciesReward[]>[] ChestReward = [];

    /// <summary>How many times a bridge level begins with an explanation.</summary>
    [ShortKey("K")]
    public int IntroCount = 3;

    public override string MinVersion => "1.0.0.0";
}

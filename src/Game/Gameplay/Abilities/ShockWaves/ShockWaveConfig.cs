using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Abilities.ShockWaves;

/// <summary>The shock wave: a ring that grows from the cannon, and hurts and throws back every ball it meets.</summary>
public sealed class ShockWaveConfig : AAbilityConfig
{
    /// <summary>Real seconds.</summary>
    [ShortKey("Y")]
    public float PlayingTime = 2;

    [ShortKey("L"), Replace]
    public ShockWaveTierConfig[] Tiers =
    [
        new()
        {
            TimeToCharge = 8,
            DamagePercent = 20,
            AddBallValuePercent = 4,
        },
        new()
        {
            TimeToCharge = 8,
            DamagePercent = 40,
            AddBallValuePercent = 8,
        },
        new()
        {
            TimeToCharge = 6,
            DamagePercent = 40,
            AddBallValuePercent = 12,
        },
        new()
        {
            TimeToCharge = 6,
            DamagePercent = 80,
            AddBallValuePercent = 16,
        },
        new()
        {
            TimeToCharge = 6,
            DamagePercent = 55,
            AddBallValuePercent = 20,
            Double = true,
        },
    ];

    public ShockWaveConfig()
    {
        LevelToUnlock = 41;
        OrderToDisplay = 1;
    }

    public override AbilityType Type => AbilityType.ShockWave;

    public override string BuiltInJsonText => LocalCopyText;

    public override ShockWaveTierConfig TierAt(int tierIndex) => Tiers.Row(tierIndex);
}

/// <summary>One tier of the shock wave. Without a damage percent it only pushes.</summary>
public sealed class ShockWaveTierConfig : AbilityTierConfig
{
    [ShortKey("H")]
    public float PushForce = 1;

    /// <summary>A second wave follows the first.</summary>
    [ShortKey("G")]
    public bool Double;

    [ShortKey("F")]
    public string DamageFormula = "{fs} + 1";
}

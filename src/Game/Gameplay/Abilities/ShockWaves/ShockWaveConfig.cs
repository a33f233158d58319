using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Abilities.ShockWaves;

/// <summary>The shock wave: an arc that grows from the cannon, and throws back and hurts the balls that it meets.</summary>
public sealed class ShockWaveConfig : AAbilityConfig
{
    /// <summary>How long the shock wave lasts, in real seconds.</summary>
    [ShortKey("Y")]
    public float PlayingTime = 2;

    [ShortKey("L"), Replace]
    public ShockWaveTierConfig[] Tiers =
    [
        Tier(charge: 8, damagePercent: 20, ballPercent: 4),
        Tier(charge: 8, damagePercent: 40, ballPercent: 8),
        Tier(charge: 6, damagePercent: 40, ballPercent: 12),
        Tier(charge: 6, damagePercent: 80, ballPercent: 16),
        Tier(charge: 6, damagePercent: 55, ballPercent: 20, isDouble: true),
    ];

    public ShockWaveConfig()
    {
        LevelToUnlock = 41;
        OrderToDisplay = 1;
    }

    public override AbilityType Type => AbilityType.ShockWave;

    public override string BuiltInJsonText => LocalCopyText;

    public override ShockWaveTierConfig TierAt(int tierIndex) => Tiers.Row(tierIndex);

    static ShockWaveTierConfig Tier(float charge, float damagePercent, float ballPercent, bool isDouble = false) =>
        new()
        {
            TimeToCharge = charge,
            DamagePercent = damagePercent,
            AddBallValuePercent = ballPercent,
            Double = isDouble,
        };
}

/// <summary>One tier of the shock wave. Without a damage percent it only pushes.</summary>
public sealed class ShockWaveTierConfig : AbilityTierConfig
{
    [ShortKey("H")]
    public float PushForce = 1;

    /// <summary>Whether a second wave follows the first.</summary>
    [ShortKey("G")]
    public bool Double;

    [ShortKey("F")]
    public string DamageFormula = "{fs} + 1";
}

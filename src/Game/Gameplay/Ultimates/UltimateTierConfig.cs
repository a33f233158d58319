using Tumbrix.Gameplay.Drops.Kinds;

namespace Tumbrix.Gameplay.Ultimates;

/// <summary>One tier of an ultimate: what fills its meter, and what effect the meter has.</summary>
public sealed class UltimateTierConfig
{
    [ShortKey("C")]
    public UltimateChargeConfig Charge = new();

    [ShortKey("E")]
    public UltimateEffectConfig Effect = new();
}

public sealed class UltimateChargeConfig
{
    [ShortKey("A")]
    public HitDropUltimateChargeConfig HitDrop = new();

    [ShortKey("B")]
    public HitAccuracyUltimateChargeConfig HitAccuracy = new();

    [ShortKey("D")]
    public BounceDropConfig DropConfig = new();
}

/// <summary>Now and then, a hit makes a ball drop a charge for the meter.</summary>
public sealed class HitDropUltimateChargeConfig
{
    [ShortKey("E")]
    public bool Enabled;

    [ShortKey("A")]
    public float ChargeAmountByDrop = 5;

    [ShortKey("F")]
    public float MinDropTime = 1;

    [ShortKey("T")]
    public float MaxDropTime = 3;
}

/// <summary>
/// Bullets that hit fill the meter. Within a volley, each adds <see cref="MultiplierPerHit"/> times as much as the previous one.
/// </summary>
public sealed class HitAccuracyUltimateChargeConfig
{
    [ShortKey("E")]
    public bool Enabled;

    [ShortKey("M")]
    public float MultiplierPerHit = 2;
}

public sealed class UltimateEffectConfig
{
    [ShortKey("A")]
    public GunSwitchUltimateEffectConfig GunSwitch = new();

    [ShortKey("B")]
    public DamageMultiplierUltimateEffectConfig DamageMultiplier = new();
}

/// <summary>A full meter gives the cannon another gun until the meter has drained.</summary>
public sealed class GunSwitchUltimateEffectConfig
{
    [ShortKey("E")]
    public bool Enabled;

    /// <summary>Whether the player can stop and restart the gun. Otherwise, the gun fires until the meter is empty.</summary>
    [ShortKey("C")]
    public bool CanControlInput;

    [ShortKey("I")]
    public int WeaponId = 3;

    [ShortKey("F")]
    public float FireDelay = 0.5f;

    [ShortKey("D")]
    public float Duration = 5;
}

/// <summary>The fuller the meter, the harder the cannon hits. The meter drains all the time.</summary>
public sealed class DamageMultiplierUltimateEffectConfig
{
    [ShortKey("E")]
    public bool Enabled;

    [ShortKey("F")]
    public float ChargeToDamageFactor = 0.03f;

    [ShortKey("D")]
    public float ChargeDegradationSpeed = 50;
}

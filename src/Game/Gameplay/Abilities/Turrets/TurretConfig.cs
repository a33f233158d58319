using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Abilities.Turrets;

/// <summary>The turret: a small cannon that comes up beside the player's and picks its own targets.</summary>
public sealed class TurretConfig : AAbilityConfig
{
    /// <summary>On: bullets and flak have damage formulas of their own. Off: both deal a share of the plain cannon's damage.</summary>
    [ShortKey("NL")]
    public bool IsNewLogic = true;

    /// <summary>Degrees to either side of straight up.</summary>
    [ShortKey("M")]
    public float MaxAimAngle = 45;

    [ShortKey("O")]
    public float SpawnOffset = 1.5f;

    [ShortKey("L"), Replace]
    public TurretTierConfig[] Tiers =
    [
        Tier(damagePercent: 80, ballPercent: 5, seconds: 3, cooldown: 0.05f),
        Tier(damagePercent: 80, ballPercent: 10, seconds: 3, cooldown: 0.05f),
        Tier(damagePercent: 160, ballPercent: 15, seconds: 3, cooldown: 0.1f),
        Tier(damagePercent: 160, ballPercent: 20, seconds: 4, cooldown: 0.1f),
        Tier(damagePercent: 120, ballPercent: 25, seconds: 4, cooldown: 0.1f, hasFlak: true),
    ];

    public TurretConfig()
    {
        LevelToUnlock = 51;
        OrderToDisplay = 2;
    }

    public override AbilityType Type => AbilityType.Turret;

    public override string BuiltInJsonText => LocalCopyText;

    public override TurretTierConfig TierAt(int tierIndex) => Tiers.Row(tierIndex);

    static TurretTierConfig Tier(float damagePercent, float ballPercent, float seconds, float cooldown, bool hasFlak = false) =>
        new()
        {
            TimeToCharge = 12,
            DamagePercent = damagePercent,
            AddBallValuePercent = ballPercent,
            PlayingTime = seconds,
            DamageCooldown = cooldown,
            FlakGun = { Enabled = hasFlak },
        };
}

public sealed class TurretTierConfig : AbilityTierConfig
{
    [ShortKey("T")]
    public float PlayingTime = 2;

    /// <summary>Seconds between two shots.</summary>
    [ShortKey("Q")]
    public float DamageCooldown = 0.25f;

    [ShortKey("G")]
    public FlakGunConfig FlakGun = new();

    [ShortKey("C")]
    public int BulletId;
}

/// <summary>The settings of the turret's flak guns, whose shells burst among the balls.</summary>
public sealed class FlakGunConfig
{
    /// <summary>Whether the item's screen lists these guns. The turret's template decides which tiers have them.</summary>
    [ShortKey("N")]
    public bool Enabled;

    [ShortKey("H")]
    public float DamagePercent = 20;

    [ShortKey("J")]
    public float DamageCooldown = 0.5f;

    [ShortKey("K")]
    public float DamageRadius = 2;

    [ShortKey("D")]
    public string DamageFormula = "{fs} + 1";
}

/*
 * Names the kinds that match perks to their controllers. The member names matter too: PerkData
 * builds perk keys from them and PerkUISettings builds text keys, so a rename changes both.
 */
namespace Tumbrix.Gameplay.Perks;

/// <summary>The kind of a perk. The numbers are saved.</summary>
public enum PerkType
{
    /// <summary>
    /// DrawDrop gives a perk this type when the requested kind may not drop.
    /// </summary>
    None = 0,
    BiggerBullets = 1,
    CriticalDamageChance = 2,
    CriticalDamageMultiplier = 3,
    ExtraCannon = 4,
    ExtraDamage = 5,
    ExtraDamageForLevels = 6,
    InstantKillChance = 7,
    InvulnerabilityForLevels = 8,
    Missile = 9,
    SmallCannon = 10,
    SpikedFloor = 11,
    SpikedFloorExtraDamage = 12,
    ExtraCannonWeaponDefault = 13,
    ExtraCannonWeaponBoomerang = 14,
    ExtraCannonWeaponSaw = 15,
    ExtraCannonWeaponShotgun = 16,
    FlameMissile = 17,
    FlameDuration = 18,
    FlameDamage = 19,
    FlameDamageSpeed = 20,
    FlameUpgrade = 21,
    FrostMissile = 22,
    FrostDuration = 23,
    FrostBladesCount = 24,
    FrostBladesDamage = 25,
    FrostUpgrade = 26,
    ChainLightningMissile = 27,
}

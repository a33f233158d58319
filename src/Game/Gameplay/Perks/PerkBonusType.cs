/*
 * Gives each effect its own bit, so that PerkEffects can pass a bonus to the controllers whose
 * config shares a bit with it.
 */
namespace Tumbrix.Gameplay.Perks;

/// <summary>The effects of perks, as flags, so that one value can name several effects.</summary>
[Flags]
public enum PerkBonusType
{
    /// <summary>
    /// An AND with 0 gives 0, so a bonus of this type is passed to no controller.
    /// </summary>
    None = 0,
    BiggerBullets = 1,
    CriticalDamageChance = 2,
    CriticalDamageMultiplier = 4,
    /// <summary>
    /// This is 8, but ExtraCannon is 4 in PerkType, so values can't be cast between the two.
    /// </summary>
    ExtraCannon = 8,
    ExtraDamage = 16,
    InstantKillChance = 32,
    Invulnerability = 64,
    Missile = 128,
    SmallCannon = 256,
    SpikedFloor = 512,
    SpikedFloorExtraDamage = 1024,
    ExtraCannonWeaponDefault = 2048,
    ExtraCannonWeaponBoomerang = 4096,
    ExtraCannonWeaponSaw = 8192,
    ExtraCannonWeaponShotgun = 16384,
    FlameMissile = 32768,
    FlameDuration = 65536,
    FlameDamage = 131072,
    FlameDamageSpeed = 262144,
    FlameUpgrade = 524288,
    FrostMissile = 1048576,
    FrostDuration = 2097152,
    FrostBladesCount = 4194304,
    FrostBladesDamage = 8388608,
    FrostUpgrade = 16777216,
    ChainLightningMissile = 33554432,
}

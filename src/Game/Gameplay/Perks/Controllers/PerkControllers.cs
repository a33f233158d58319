/*
 * Lists one controller for each supported kind of perk. Several classes serve more than one kind,
 * told apart by their arguments: ExtraDamage and ExtraDamageForLevels both raise all damage, and
 * differ in perk type and therefore in config. Lookups by type return the first match, so a second
 * controller for a type would never be found that way.
 */
using Tumbrix.Gameplay.Missiles;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.Weapons;
using static Tumbrix.Gameplay.Perks.PerkType;

namespace Tumbrix.Gameplay.Perks.Controllers;

/// <summary>Creates the controllers of all perks. When the game starts, the saved perks take effect in this order.</summary>
static class PerkControllers
{
    /// <summary>
    /// Each call creates new controllers with empty state, whose injected fields must be filled
    /// before use. Moving a row changes the order in which saved perks take effect; at present each
    /// upgrade precedes its element's missiles. The priority is the number under which an elemental
    /// controller registers and withdraws its settings.
    /// </summary>
    public static IPerkController[] All() =>
        [
            new ExtraDamagePerkController(SpikedFloorExtraDamage, ProjectileType.SpikedFloor),
            new SpikedFloorPerkController(),
            new SmallCannonPerkController(),
            new MissilePerkController(PerkType.Missile, MissileType.Common),
            new InvulnerabilityForLevelsPerkController(),
            new InstantKillChancePerkController(),
            new FrostUpgradePerkController(),
            new ElementalMissilePerkController<FrostMissileManager>(FrostMissile, MissileType.Frost, priority: 0),
            new FrostDurationPerkController(),
            new ExtraDamagePerkController(FrostBladesDamage, ProjectileType.FrostBlades),
            new FrostBladesCountPerkController(),
            new FlameUpgradePerkController(),
            new ElementalMissilePerkController<FlameMissileManager>(FlameMissile, MissileType.Flame, priority: 1),
            new FlameDurationPerkController(),
            new FlameDamageSpeedPerkController(),
            new ExtraDamagePerkController(FlameDamage, ProjectileType.Flame),
            new ExtraDamagePerkController(ExtraDamageForLevels, ProjectileType.All),
            new ExtraDamagePerkController(ExtraDamage, ProjectileType.All),
            new ExtraCannonPerkController(ExtraCannonWeaponShotgun, WeaponType.Shotgun),
            new ExtraCannonPerkController(ExtraCannonWeaponSaw, WeaponType.Saw),
            new ExtraCannonPerkController(ExtraCannonWeaponDefault, WeaponType.Default),
            new ExtraCannonPerkController(ExtraCannonWeaponBoomerang, WeaponType.Boomerang),
            new ExtraCannonPerkController(ExtraCannon, WeaponType.None),
            new CriticalDamageMultiplierPerkController(),
            new CriticalDamageChancePerkController(),
            new ElementalMissilePerkController<ChainLightningMissileManager>(
                ChainLightningMissile,
                MissileType.ChainLightning,
                priority: 2
            ),
            new BiggerBulletsPerkController(),
        ];
}

/*
 * Turns each share into one satellite cannon, whatever the share's value. Nothing is remembered
 * between calls: Remove works out the properties again from the share, by the same steps as Apply.
 * A change to those steps therefore affects both directions.
 */
using Tumbrix.Gameplay.Cannon.Satellites;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Perks.Controllers;

/// <summary>Adds a satellite cannon for each perk or bonus of its type.</summary>
sealed class ExtraCannonPerkController(PerkType type, WeaponType weaponType) : APerkController(type)
{
    [Inject]
    readonly SatelliteCannonsManager satelliteCannonsManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    /// <summary>
    /// A perk for a particular weapon also needs the player to own that weapon's item;
    /// WeaponType.None skips this check.
    /// </summary>
    public override bool CanApply(IReadOnlyList<IPerkController> perkControllers, PerkRarity rarity, IReadOnlyList<BasePerkData> data) =>
        base.CanApply(perkControllers, rarity, data) && (weaponType == WeaponType.None || itemsManager.HasItemByWeaponID((int)weaponType));

    protected override void Apply(Share[] shares) =>
        Array.ForEach(shares, share => satelliteCannonsManager.IncreaseSatelliteCannonCount(GetSatelliteProperties(share), 1));

    protected override void Remove(Share[] shares) =>
        Array.ForEach(shares, share => satelliteCannonsManager.DecreaseSatelliteCannonCount(GetSatelliteProperties(share), 1));

    SatelliteCannonProperties GetSatelliteProperties(Share share)
    {
        // A bonus has no rarity, so it never counts as full power.
        bool isFullPower = share.Rarity is PerkRarity.Snake or PerkRarity.FallingBlocks;
        if (weaponType == WeaponType.None && !isFullPower)
            return satelliteCannonsManager.GetPropertiesByDefault();

        // A Snake perk without a weapon of its own takes the default weapon type, with no minimum
        // tier lock and with that weapon's configured scale and ratio. A Common Shotgun perk gets
        // the lock.
        var weapon = weaponType == WeaponType.None ? satelliteCannonsManager.GetWeaponTypeByDefault() : weaponType;
        var properties = new SatelliteCannonProperties { WeaponType = weapon, LockWithMinimumTier = !isFullPower };
        if (ConfigOf(weapon) is { } config)
        {
            properties.BulletScale = config.BulletScale;
            properties.DamageRatio = config.DamageRatio;
        }
        return properties;
    }

    /// <summary>
    /// For a weapon with no config here, the scale and ratio keep the initial values of
    /// SatelliteCannonProperties.
    /// </summary>
    BaseExtraCannonPerkConfig? ConfigOf(WeaponType weapon) =>
        weapon switch
        {
            WeaponType.Default => RemoteConfigsManager.PerksConfig.ExtraCannonWeaponDefaultConfig,
            WeaponType.Shotgun => RemoteConfigsManager.PerksConfig.ExtraCannonWeaponShotgunConfig,
            WeaponType.Boomerang => RemoteConfigsManager.PerksConfig.ExtraCannonWeaponBoomerangConfig,
            WeaponType.Saw => RemoteConfigsManager.PerksConfig.ExtraCannonWeaponSawConfig,
            _ => null,
        };
}

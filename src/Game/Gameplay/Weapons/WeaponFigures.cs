/*
 * Computes each figure as a sum over the barrels of one tier. The public methods supply the term
 * for a barrel, and Sum evaluates it inside a preview of the upgrade level offset. For a null
 * weapon the result is 0 and no term runs, which is why the terms can use the weapon without a
 * check.
 */
using Tumbrix.Gameplay.Weapons.Configs;
using Tumbrix.Meta.Skins;

namespace Tumbrix.Gameplay.Weapons;

/// <summary>Calculates the damage and the rate of fire of a weapon's tier. Tiers count from 0.</summary>
sealed class WeaponFigures
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly FormulaCalculator formulaCalculator = null!;

    [Inject]
    readonly GenericMultiplierManager genericMultiplierManager = null!;

    /// <summary>
    /// Adds up one shot from each barrel, without the multiplier for side bullets.
    /// </summary>
    public float Damage(WeaponConfig? weapon, int tier, int offset) =>
        Sum(weapon, tier, offset, (spawner, _) => DamagePerShot(spawner, weapon!));

    /// <summary>Ignores the time for reloading, and <see cref="GenericMultiplierType.ShootingCooldown"/>.</summary>
    public float BulletsPerSecond(WeaponConfig? weapon, int tier, int offset) =>
        Sum(weapon, tier, offset, (spawner, _) => spawner.GetBulletsPerShot(weapon!) / spawner.GetDelayBetweenShots(weapon!));

    public float DamagePerSecond(WeaponConfig? weapon, int tier, int offset)
    {
        // Applies to the barrels after index 0, which is the main one.
        float side = genericMultiplierManager.GetMultiplier(GenericMultiplierType.SideBulletsDamage);
        return Sum(weapon, tier, offset, (spawner, index) =>
            DamagePerShot(spawner, weapon!) * Rate(spawner, weapon!) * (index == 0 ? 1 : side)
        );
    }

    /// <summary>Returns the rate of fire of the main barrel.</summary>
    public float ShotsPerSecond(WeaponConfig? weapon, int tier, int offset) =>
        Sum(weapon, tier, offset, (spawner, index) => index == 0 ? Rate(spawner, weapon!) : 0);

    float DamagePerShot(WeaponBulletSpawnerConfig spawner, WeaponConfig weapon) =>
        remoteConfigsManager.BulletsConfig.Get(spawner.BulletTypeId).GetDamage(weapon) * spawner.GetBulletsPerShot(weapon);

    float Rate(WeaponBulletSpawnerConfig spawner, WeaponConfig weapon) =>
        Rate(spawner, weapon, genericMultiplierManager.GetMultiplier(GenericMultiplierType.ShootingCooldown));

    /// <summary>Shots a second, reloading included. The delay between shots is multiplied by <paramref name="cooldown"/>.</summary>
    public static float Rate(WeaponBulletSpawnerConfig spawner, WeaponConfig weapon, float cooldown)
    {
        float delay = spawner.GetDelayBetweenShots(weapon) * cooldown;
        // With a magazine, the rate is averaged over emptying and reloading it: 10 shots at a
        // delay of 0.2 and a reload of 2 seconds take 4 seconds, so 2.5 shots a second. Without
        // one, the same delay gives 5.
        return spawner.Ammo is { IsEnabled: true } ammo ? ammo.MaxAmount / (ammo.ReloadTime + delay * ammo.MaxAmount) : 1 / delay;
    }

    float Sum(WeaponConfig? weapon, int tier, int upgradeLevelOffset, Func<WeaponBulletSpawnerConfig, int, float> term)
    {
        // The preview must stay open until the sum is complete. Select is lazy, so returning the
        // terms unsummed would evaluate them after the preview has ended.
        using var preview = formulaCalculator.Preview(upgradeLevelOffset);
        return weapon?.TierAt(tier).Spawners.Select(term).Sum() ?? 0;
    }
}

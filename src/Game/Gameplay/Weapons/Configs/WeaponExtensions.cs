/*
 * Resolves barrel and bullet settings to numbers, computing a formula for the weapon where one is
 * given and otherwise using the plain value.
 */
namespace Tumbrix.Gameplay.Weapons.Configs;

/// <summary>Returns values of barrels and bullets. Some of these values are given as formulas.</summary>
public static class WeaponExtensions
{
    public static float GetDelayBetweenShots(this WeaponBulletSpawnerConfig spawner, WeaponConfig weapon) =>
        string.IsNullOrWhiteSpace(spawner.DelayBetweenShootsFormula) || spawner.DelayBetweenShootsFormula == "0"
            ? spawner.DelayBetweenShoots
            : (float)spawner.DelayBetweenShootsFormula.ComputeForItem(weapon);

    public static int GetBulletsPerShot(this WeaponBulletSpawnerConfig spawner, WeaponConfig weapon)
    {
        var bullets = spawner.MultyBullets;
        if (!bullets.IsEnabled)
            return 1;
        if (string.IsNullOrWhiteSpace(bullets.ExtraBulletsFormula))
            return bullets.BulletsPerShot;
        // Rounds to the nearest whole number, halves to even: with BulletsPerShot 2, a result of
        // 2.5 adds 2, and a MaxBulletPerShot of 3 then cuts the sum of 4 to 3.
        float extra = MathF.Round((float)bullets.ExtraBulletsFormula.ComputeForItem(weapon));
        return (int)Math.Min(bullets.BulletsPerShot + extra, bullets.MaxBulletPerShot);
    }

    public static float GetDamage(this BulletConfig bullet, WeaponConfig weapon) =>
        string.IsNullOrWhiteSpace(bullet.DamageFormula) ? bullet.BaseDamage : (float)bullet.DamageFormula.ComputeForItem(weapon);
}

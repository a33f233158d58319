/*
 * Writes the figures of a weapon: first the damage and fire rate that all weapons share, then
 * those particular to its kind. The figures come from the barrels of the item's tier, and barrel 0
 * counts as the main one throughout. Lambdas that take a tier are also called for other tiers, to
 * find the first one that brings a missing figure. They must therefore use their parameter and not
 * the item's own tier.
 */
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.SpawnObjects.Saws;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Gameplay.Weapons.Configs;
using Tumbrix.Meta.Skins;
using static Tumbrix.Meta.Items.Screens.Previews.ItemLevelUpgradeStatType;

namespace Tumbrix.Meta.Items.Screens.Previews;

/// <summary>Describes a weapon's stats, including the bonuses from skins.</summary>
sealed class WeaponsUpgradeStatUpdater : ItemUpgradeStatUpdaterBase
{
    /// <summary>A barrel that is turned by more degrees than this fires to the side.</summary>
    const float SideAngle = 0.1f;

    [Inject]
    readonly ItemSkinsHelper itemSkinsHelper = null!;

    protected override void Describe(StatWriter stats)
    {
        if (stats.Item.BaseConfig is not WeaponConfig weapon)
            return;
        // Runs before the switch so that these two rows come first; a weapon without a case below
        // shows only them.
        DescribeFire(stats, weapon);
        switch ((WeaponType)weapon.Id)
        {
            case WeaponType.Default:
                DescribeCannon(stats, weapon);
                break;
            case WeaponType.Shotgun:
                DescribeShotgun(stats, weapon);
                break;
            case WeaponType.Boomerang:
                DescribeBoomerang(stats, weapon);
                break;
            case WeaponType.Saw:
                DescribeSaw(stats, weapon);
                break;
        }
    }

    static WeaponBulletSpawnerConfig MainBarrel(WeaponConfig weapon, int tier) => weapon.Tiers[tier].Spawners[0];

    /// <summary>
    /// The factor turns bullets per shot into a total over several shots: 2 bullets and 3 shots
    /// give 6.
    /// </summary>
    static string PerShot(WeaponConfig weapon, int tier, int shots = 1) =>
        NumberText.Of(MainBarrel(weapon, tier).MultyBullets.BulletsPerShot * shots);

    BulletConfig MainBullet(WeaponConfig weapon, int tier) => Bullet(MainBarrel(weapon, tier).BulletTypeId);

    void DescribeFire(StatWriter stats, WeaponConfig weapon)
    {
        // Null if the item has no skins provider or the equipped skin has no config or bonus. Both
        // factors below then stay 1.
        var bonus = itemSkinsHelper.GetSkinsProvider(stats.Item) is { } skins
            ? itemSkinsHelper.GetSkinConfig(skins.EquippedSkinId)?.SkinBonus
            : null;
        // A skin has one bonus of one type, so at most one of these two factors differs from 1. A
        // bonus of 0.2 makes this one 1.2.
        float side = bonus?.Type == GenericMultiplierType.SideBulletsDamage ? 1 + bonus.Value : 1;
        // Subtracted because a bonus shortens the cooldown: 0.2 leaves a factor of 0.8.
        float cooldown = bonus?.Type == GenericMultiplierType.ShootingCooldown ? 1 - bonus.Value : 1;
        float permanent = itemSkinsHelper.GetPermanentPerkBonusesMultiplier(stats.Item, PerkBonusType.ExtraDamage);

        // Adds up all barrels and then applies the permanent perks. With a main barrel of 100, a
        // side barrel of 50, a side factor of 1.2 and perks of 1.1, the result is (100 + 60) * 1.1
        // = 176.
        stats.Gain(DamagePerSecond, () => weapon.Tiers[stats.Tier].Spawners.Select(DamageRate).Sum() * permanent);
        stats.Gain(ShotsPerSecond, () => Rate(MainBarrel(weapon, stats.Tier)));

        // The skin's side bonus goes to every barrel except the first, whatever its angle.
        float DamageRate(WeaponBulletSpawnerConfig barrel, int index) =>
            Bullet(barrel.BulletTypeId).GetDamage(weapon) * barrel.GetBulletsPerShot(weapon) * Rate(barrel) * (index == 0 ? 1 : side);

        float Rate(WeaponBulletSpawnerConfig barrel) => WeaponFigures.Rate(barrel, weapon, cooldown);
    }

    static void DescribeCannon(StatWriter stats, WeaponConfig weapon)
    {
        stats.Fixed(BulletStreams, () => PerShot(weapon, stats.Tier));
        stats.FixedOrPreview(SideBulletStreams, tier => SideStreams(tier) > 0, () => NumberText.Of(SideStreams(stats.Tier)));

        // The absolute angle counts barrels on both sides: two at -15 and 15 degrees with one
        // bullet each give 2.
        int SideStreams(int tier) =>
            weapon
                .Tiers[tier]
                .Spawners.Where(barrel => Math.Abs(barrel.SpawnPointOffset.AngleOffset) > SideAngle)
                .Sum(barrel => barrel.MultyBullets.BulletsPerShot);
    }

    void DescribeShotgun(StatWriter stats, WeaponConfig weapon)
    {
        stats.Fixed(BulletsPerShot, () => PerShot(weapon, stats.Tier));
        stats.FixedOrPreview(KnockBackPower, tier => Push(tier) > StatWriter.Negligible, () => StatText.Of(Push(stats.Tier)));
        stats.Fixed(AttackRange, () => StatText.Of(Range(MainBullet(weapon, stats.Tier))));

        // A push of 0.5 is shown as 5. The check for a negligible push sees the multiplied value
        // too.
        float Push(int tier) => MainBullet(weapon, tier).PushForce * ForceShownTimes;

        // The distance a pellet covers in its longest lifetime: speed 20 for 0.5 seconds gives 10.
        // Without a lifetime the range is 0.
        static float Range(BulletConfig pellet) => pellet.Movement.Speed * (pellet.Lifetime?.MaxDuration ?? 0);
    }

    void DescribeBoomerang(StatWriter stats, WeaponConfig weapon)
    {
        stats.FixedOrPreview(DamageOnReturn, tier => Factor(tier) > StatWriter.Negligible, () => "x" + StatText.Of(Factor(stats.Tier)));
        stats.Fixed(BoomerangsPerShot, () => PerShot(weapon, stats.Tier));

        // An empty list gives 0, which marks the tier as one without this figure.
        float Factor(int tier) => MainBullet(weapon, tier).HitEffects.DecreasingDamage.FirstOrDefault();
    }

    void DescribeSaw(StatWriter stats, WeaponConfig weapon)
    {
        // With ammo enabled, this counts the saws of a full magazine: 1 saw per shot and 3 rounds
        // give 3. Otherwise it counts a single shot.
        stats.Fixed(SawsPerShot, () =>
            PerShot(weapon, stats.Tier, MainBarrel(weapon, stats.Tier).Ammo is { IsEnabled: true } ammo ? ammo.MaxAmount : 1)
        );
        stats.FixedOrPreview(GuardianSaws, tier => Guardians(tier) > 0, () => NumberText.Of(Guardians(stats.Tier)));
        // First() can't meet an empty sequence here, because the value is only computed once the
        // tier is known to have a ring. The damage shown is that of the first ring.
        stats.GainOrPreview(SawGuardianDamage, tier => Rings(tier).Any(), () => stats.Compute(Rings(stats.Tier).First().DamageFormula));

        // Goes from the tier's spawn ids through each spawn object's SubTypeId to the saw config.
        // It is evaluated lazily, so a failed lookup throws where the rings are read.
        IEnumerable<RotarySawConfig> Rings(int tier) =>
            weapon.Tiers[tier].SpawnObjectIds.Select(id => RemoteConfigsManager.RotarySawConfigs.Configs[SpawnObject(id).SubTypeId]);

        // Sums over all rings: two rings of 3 saws give 6.
        int Guardians(int tier) => Rings(tier).Sum(ring => ring.SawConfigs.Length);
    }
}

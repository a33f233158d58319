/*
 * Writes the figures of two ultimates, chosen by the Id of the item's config, in the order in
 * which the rows appear. Figures are handed to the StatWriter as functions, because it evaluates
 * them at the current and the next power level and drops only the one that throws. The laser's
 * beams can also be announced for a later tier, while the other ultimate shows only its current
 * tier.
 */
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons.Configs;
using static Tumbrix.Meta.Items.Screens.Previews.ItemLevelUpgradeStatType;

namespace Tumbrix.Meta.Items.Screens.Previews;

/// <summary>Describes the stats of the laser and the mega blaster.</summary>
sealed class UltimatesUpgradeStatUpdater : ItemUpgradeStatUpdaterBase
{
    /// <summary>A beam of a later tier is announced only if it does more damage than this.</summary>
    const float WorthAnnouncing = 0.0001f;

    /// <summary>
    /// An ultimate with another Id, or a config of another type, leaves the sheet empty.
    /// </summary>
    protected override void Describe(StatWriter stats)
    {
        if (stats.Item.BaseConfig is UltimateConfig { Id: (int)UltimateType.Laser } laser)
            DescribeLaser(stats, laser);
        else if (stats.Item.BaseConfig is UltimateConfig { Id: (int)UltimateType.Bfg } bfg)
            DescribeBfg(stats, bfg);
    }

    static void DescribeTiming(StatWriter stats, UltimateConfig ultimate)
    {
        var tier = ultimate.Tiers[stats.Tier];
        stats.Fixed(Duration, () => StatWriter.Seconds(tier.Effect.GunSwitch.Duration));
        // Shown as a range with the unit once at the end, as in "4-6" followed by the seconds
        // suffix.
        stats.Fixed(ChargeDropFrequency, () =>
            $"{StatText.Of(tier.Charge.HitDrop.MinDropTime)}-{StatWriter.Seconds(tier.Charge.HitDrop.MaxDropTime)}"
        );
    }

    void DescribeLaser(StatWriter stats, UltimateConfig laser)
    {
        var tiers = RemoteConfigsManager.LaserBeamConfig.Tiers;
        // Mini beams come in pairs: a main beam of 100 with mini beams of 20 each gives 140.
        DescribeBeams(LaserFrontDamage, tier =>
            stats.Compute(tiers[tier].DamagePerSecondFormula)
            + Pair(tiers[tier].MiniBeams.Enabled, tiers[tier].MiniBeams.DamagePerSecondFormula)
        );
        DescribeTiming(stats, laser);
        // Gives 1, 3 or 5: the main beam plus two for each enabled pair.
        stats.Fixed(NumOfBeams, () =>
            NumberText.Of(1 + (tiers[stats.Tier].MiniBeams.Enabled ? 2 : 0) + (tiers[stats.Tier].SideBeams.Enabled ? 2 : 0))
        );
        DescribeBeams(LaserSideDamage, tier => Pair(tiers[tier].SideBeams.Enabled, tiers[tier].SideBeams.DamagePerSecondFormula));

        // The formula of a disabled pair isn't evaluated, so it need not be valid.
        double Pair(bool isEnabled, string formula) => isEnabled ? 2 * stats.Compute(formula) : 0;

        void DescribeBeams(ItemLevelUpgradeStatType type, Func<int, double> damage)
        {
            stats.GainOrPreview(type, Burns, () => damage(stats.Tier));

            // The item's own tier has the beam if either value counts, so damage that rises from 0
            // to 5 with the next upgrade is already shown. Another tier needs both values above
            // the threshold to be announced.
            bool Burns(int tier)
            {
                var (now, next) = stats.NowAndNext(() => damage(tier));
                return tier == stats.Tier ? Math.Max(now, next) > StatWriter.Negligible : Math.Min(now, next) > WorthAnnouncing;
            }
        }
    }

    void DescribeBfg(StatWriter stats, UltimateConfig bfg)
    {
        var gunSwitch = bfg.Tiers[stats.Tier].Effect.GunSwitch;
        stats.Gain(BfgDamage, () => stats.Compute(Bullet(Barrels()[0].BulletTypeId).DamageFormula));
        DescribeTiming(stats, bfg);
        // The rate is the inverse of the delay: 0.25 seconds between shots gives 4.
        stats.Fixed(ShotsPerSecond, () => StatText.Of(1 / Barrels()[0].GetDelayBetweenShots(Gun())));
        stats.Fixed(BulletsPerShot, () => MostBullets() is not 1 and var most ? "1-" + NumberText.Of(most) : "1");

        // Looked up on each call, not once at the start, so that a missing gun fails inside a
        // figure's own guard and the timing is still written.
        WeaponConfig Gun() => RemoteConfigsManager.WeaponsConfig.WeaponConfigs.First(weapon => weapon.Id == gunSwitch.WeaponId);

        WeaponBulletSpawnerConfig[] Barrels() => Gun().Tiers[stats.Tier].Spawners;

        // A barrel that starts empty and is still reloading when the gun is put away never fires.
        int MostBullets() =>
            Barrels()
                .Where(barrel => barrel.Ammo is not { } ammo || ammo.StartAmount >= 1 || ammo.ReloadTime < gunSwitch.Duration)
                .Max(barrel => barrel.MultyBullets.BulletsPerShot);
    }
}

/*
 * Picks the stats to list by the type of the item's config; a config of another type adds none.
 * Each branch takes the row of the current tier and hands the writer a function for each value
 * instead of a finished number. Gains are computed from formulas, while fixed values are read from
 * the tier's row. The tier must be a valid index into the config's tiers.
 */
using Tumbrix.Gameplay.Abilities.Barriers;
using Tumbrix.Gameplay.Abilities.ShockWaves;
using Tumbrix.Gameplay.Abilities.Turrets;
using static Tumbrix.Meta.Items.Screens.Previews.ItemLevelUpgradeStatType;

namespace Tumbrix.Meta.Items.Screens.Previews;

/// <summary>Lists the stats of the barrier, the shock wave and the turret.</summary>
sealed class AbilitiesUpgradeStatUpdater : ItemUpgradeStatUpdaterBase
{
    /// <summary>
    /// The formula gives the damage of one gun, so the listed figure is multiplied by this.
    /// </summary>
    const int FlakGuns = 2;

    protected override void Describe(StatWriter stats)
    {
        if (stats.Item.BaseConfig is BarrierConfig barrier)
            DescribeBarrier(stats, barrier);
        else if (stats.Item.BaseConfig is ShockWaveConfig shockWave)
            DescribeShockWave(stats, shockWave);
        else if (stats.Item.BaseConfig is TurretConfig turret)
            DescribeTurret(stats, turret);
    }

    static void DescribeBarrier(StatWriter stats, BarrierConfig barrier)
    {
        var tier = barrier.Tiers[stats.Tier];
        stats.Gain(BarrierDamage, () => stats.Compute(tier.DamageFormula));
        stats.Fixed(Duration, () => StatWriter.Seconds(tier.PlayingTime));
        stats.Fixed(ChargeSpeed, () => StatWriter.Seconds(tier.TimeToCharge));
    }

    static void DescribeShockWave(StatWriter stats, ShockWaveConfig wave)
    {
        var tier = wave.Tiers[stats.Tier];
        stats.Gain(ShockWaveDamage, () => stats.Compute(tier.DamageFormula));
        // The test takes the index of a tier, so it can be asked about tiers other than the
        // current one; the value is always that of the current tier. A force too small to matter
        // counts as none.
        stats.FixedOrPreview(
            PushForce,
            index => wave.Tiers[index].PushForce > StatWriter.Negligible,
            () => StatText.Of(tier.PushForce * ForceShownTimes)
        );
        stats.Fixed(ChargeSpeed, () => StatWriter.Seconds(tier.TimeToCharge));
        stats.Fixed(NumOfWaves, () => tier.Double ? "2" : "1");
    }

    void DescribeTurret(StatWriter stats, TurretConfig turret)
    {
        var tier = turret.Tiers[stats.Tier];
        // Damage of one bullet divided by the seconds between shots: 30 damage every 0.5 seconds
        // gives 60. The cooldown must be above zero.
        stats.Gain(DamagePerSecond, () => stats.Compute(Bullet(tier.BulletId).DamageFormula) / tier.DamageCooldown);
        stats.Fixed(Duration, () => StatWriter.Seconds(tier.PlayingTime));
        stats.Fixed(ChargeSpeed, () => StatWriter.Seconds(tier.TimeToCharge));
        // Both guns together: 10 damage each, every 0.5 seconds, gives 2 * 10 / 0.5 = 40.
        stats.GainOrPreview(
            FlakDamage,
            index => turret.Tiers[index].FlakGun.Enabled,
            () => FlakGuns * stats.Compute(tier.FlakGun.DamageFormula) / tier.FlakGun.DamageCooldown
        );
    }
}

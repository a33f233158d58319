/*
 * Picks the stats by the type of the drone's config and adds none for another type. The numbers
 * are spread over several remote tables, reached in two ways: some rows are read directly by tier,
 * others through the spawn object named in the tier, whose SubTypeId is the row. RowOf does the
 * second lookup and gives null where a tier has no such object, which is how a stat is known to be
 * absent at that tier.
 */
using Tumbrix.Gameplay.Drones.Merger;
using Tumbrix.Gameplay.Drones.Miner;
using Tumbrix.Gameplay.Drones.Twins;
using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.SpawnObjects.Mergers;
using static Tumbrix.Meta.Items.Screens.Previews.ItemLevelUpgradeStatType;

namespace Tumbrix.Meta.Items.Screens.Previews;

/// <summary>Lists the stats of the miner, the twins and the merger.</summary>
sealed class DronesUpgradeStatUpdater : ItemUpgradeStatUpdaterBase
{
    protected override void Describe(StatWriter stats)
    {
        if (stats.Item.BaseConfig is MinerDroneConfig miner)
            DescribeMiner(stats, miner);
        else if (stats.Item.BaseConfig is TwinsDroneConfig twins)
            DescribeTwins(stats, twins);
        else if (stats.Item.BaseConfig is MergerDroneConfig merger)
            DescribeMerger(stats, merger);
    }

    void DescribeMiner(StatWriter stats, MinerDroneConfig miner)
    {
        var tier = miner.TiersConfigs[stats.Tier];
        // The mine's row is the tier itself, so the table needs a row for each tier of the miner.
        var mine = RemoteConfigsManager.MineConfigs.Configs[stats.Tier];
        // Never lists less than 1: a formula that gives 0.4 is shown as 1.
        stats.Gain(MineDamage, () => Math.Max(1, stats.Compute(mine.DamageFormula)));
        // The radius at the end of the blast: a start of 1 that grows by 4 a second for 0.5
        // seconds gives 3.
        stats.Fixed(MineExplosionRadius, () =>
            StatText.Of(mine.ShockWaveDefaultRadius + SpawnObject(tier.SpawnObjectId).Duration * mine.ShockWaveScaleSpeed)
        );
        stats.Fixed(MinePlantFrequency, () => StatWriter.Seconds(tier.SpawnEachSeconds));
        stats.Fixed(KnockBackPower, () => StatText.Of(mine.ShockWaveForce * ForceShownTimes));
    }

    void DescribeTwins(StatWriter stats, TwinsDroneConfig twins)
    {
        var tiers = twins.TiersConfigs;
        stats.Gain(RayDamage, () => stats.Compute(RemoteConfigsManager.LightningConfigs.Configs[stats.Tier].LightningDamageFormula));
        // The value needs an explosion at the current tier and relies on the test before it;
        // without one, the formula would be read from null.
        stats.GainOrPreview(
            ExplosionDamage,
            tier => Explosion(tier) is not null,
            () => stats.Compute(Explosion(stats.Tier)!.DamageFormula)
        );
        stats.FixedOrPreview(ExplosionRadius, tier => Radius(tier) > StatWriter.Negligible, () => StatText.Of(Radius(stats.Tier)));
        stats.Fixed(FlyHeight, () => StatText.Of(tiers[stats.Tier].Height));
        stats.Fixed(Duration, () => StatText.Of(tiers[stats.Tier].SpawnEachSeconds));

        // A negative EndAttackSpawnObjectId means that the tier has no explosion.
        ExplosionConfig? Explosion(int tier) => RowOf(tiers[tier].EndAttackSpawnObjectId, RemoteConfigsManager.ExplosionConfigs.Configs);

        // The wave's final size: 2 + 3 * 0.5 = 3.5 for a speed of 3 and a lifetime of 0.5. Without
        // an explosion it is 0, which keeps the radius from being listed as a real value.
        float Radius(int tier) =>
            Explosion(tier) is { } blast ? blast.ExplosionWaveDefaultRadius + blast.ExplosionWaveScaleSpeed * blast.Lifetime : 0;
    }

    void DescribeMerger(StatWriter stats, MergerDroneConfig merger)
    {
        var rows = RemoteConfigsManager.MergerConfigs.Configs;
        stats.GainOrPreview(DamagePerSecond, HasField, () => stats.Compute(Field(stats.Tier)!.DamageFormula));
        stats.FixedOrPreview(MergerCatchRadius, HasField, () => StatText.Of(Field(stats.Tier)!.CatchRadius));
        stats.FixedOrPreview(Duration, HasField, () => StatText.Of(Field(stats.Tier)!.MoveDuration));
        // A multiplier of 1 changes nothing, so such a tier counts as not having this stat. The
        // comparison is approximate because the value is a float.
        stats.FixedOrPreview(
            MergerDamageMultiplier,
            tier => !Mathf.Approximately(rows[tier].BallDamageMultiplier, 1),
            () => "x" + StatText.Of(rows[stats.Tier].BallDamageMultiplier)
        );

        MergerConfig? Field(int tier) => RowOf(merger.TiersConfigs[tier].SpawnObjectId, rows);

        // Shared by the three stats above, which all read the field and would fail on null without
        // it.
        bool HasField(int tier) => Field(tier) is not null;
    }

    /// <summary>The settings of a spawn object; null if its id or its sub-type is negative.</summary>
    T? RowOf<T>(int spawnObjectId, IReadOnlyList<T> rows)
        where T : class => spawnObjectId >= 0 && SpawnObject(spawnObjectId).SubTypeId is >= 0 and var row ? rows[row] : null;
}

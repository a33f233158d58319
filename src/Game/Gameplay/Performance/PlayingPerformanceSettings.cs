/*
 * Carries the values that one performance rating imposes on the physics and the effect pools.
 * PerformanceMonitor calls Apply when the rating changes and the remote config has an entry for
 * the new one; without an entry, the settings already in force stay. The monitor starts at High,
 * so a machine first rated High gets no call.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Gameplay.Performance;

/// <summary>The settings of the physics and of frequent effects for one <see cref="PerformanceRating"/>.</summary>
public sealed class PlayingPerformanceSettings
{
    /// <summary>
    /// False by default, unlike the field of the same name in PerformanceMonitorConfig, so an entry
    /// that omits it passes false.
    /// </summary>
    [ShortKey("A")]
    public bool IgnoreDropsCollisions;

    /// <summary>0 leaves the physics step as it is.</summary>
    [ShortKey("B")]
    public float FixedDeltaTime;

    [ShortKey("C")]
    public SimilarSpawnPreventionSettings BulletHitSettings = new();

    [ShortKey("D")]
    public SimilarSpawnPreventionSettings BulletHitBlockSettings = new();

    [ShortKey("E")]
    public SimilarSpawnPreventionSettings BulletHitDragonSettings = new();

    [ShortKey("F")]
    public SimilarSpawnPreventionSettings DamageCommonSettings = new();

    [ShortKey("G")]
    public SimilarSpawnPreventionSettings DamageCritSettings = new();

    [ShortKey("H")]
    public SimilarSpawnPreventionSettings BoosterExplosionSettings = new();

    /// <summary>
    /// Hands over all the fields, untouched defaults included, so an entry has to describe its
    /// rating completely and not just the differences.
    /// </summary>
    internal void Apply(PhysicsManager physicsManager, FxManager fxManager)
    {
        physicsManager.SetDropsLayersIgnore(IgnoreDropsCollisions);
        physicsManager.SetFixedDeltaTime(FixedDeltaTime);
        fxManager.SetBulletHitPoolSimilarSpawnPreventionSettings(BulletHitSettings);
        fxManager.SetBulletHitBlockPoolSimilarSpawnPreventionSettings(BulletHitBlockSettings);
        fxManager.SetBulletHitDragonPoolSimilarSpawnPreventionSettings(BulletHitDragonSettings);
        fxManager.SetDamageCommonPoolSimilarSpawnPreventionSettings(DamageCommonSettings);
        fxManager.SetDamageCritPoolSimilarSpawnPreventionSettings(DamageCritSettings);
        fxManager.SetBoosterExplosionPoolSimilarSpawnPreventionSettings(BoosterExplosionSettings);
    }
}

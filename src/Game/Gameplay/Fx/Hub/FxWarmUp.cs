/*
 * Decides from the configs which effect pools a session needs, and prepares them ahead of play.
 * Each database entry names a need, IsMet checks it against the feature flags, and Pick swaps in
 * the richer variant where one is enabled. WarmUpFxPoolsAsync creates those pools and then primes
 * the most frequent effects, while Renew rebuilds single groups of pools later on.
 */
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Fx.Floaters;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.Levels;
using static Tumbrix.Gameplay.Fx.FxEnum;

namespace Tumbrix.Gameplay.Fx.Hub;

/// <summary>Creates the effect pools for the enabled features, and plays the most frequent effects once, out of sight.</summary>
sealed class FxWarmUp(FxPoolService pools, FxPoolDatabase database, RemoteConfigsManager configs)
{
    public static readonly FxEnum[] BfgFxIds = [FxBFG_1, FxBFG_2, FxCannonFlashBFG_1, FxCannonFlashBFG_2];
    public static readonly FxEnum[] MineFxIds = [FxMineAppearing, FxMineExplosion1, FxMineExplosion2, FxMineExplosion3];
    /// <summary>
    /// BallHits uses this array both to wrap a ball in lightning and to remove it, so an id added
    /// here is covered on both sides.
    /// </summary>
    public static readonly FxEnum[] LightningFxIds = [FxDroneSparksLight1, FxDroneSparksLight2];
    public static readonly FxEnum[] MergerFxIds = [FxDroneMergeLight1, FxDroneMergeLight2];
    public static readonly FxEnum[] MergerFxIdsLatestTier = [FxDroneMergeLightLatestTier1, FxDroneMergeLightLatestTier2];

    /// <summary>
    /// These are the plain ids. They pass through Pick before priming, so the variant that will
    /// really be shown is the one that gets played.
    /// </summary>
    static readonly FxEnum[] FirstUsed =
    [
        TumbrixFxPrefab,
        TumbrixX2FxPrefab,
        TumbrixX3FxPrefab,
        TumbrixX4FxPrefab,
        FloaterDamageCommonFxPrefab,
        BulletHitFxPrefab,
        FxBallSplit,
        FxBallSplitMask,
    ];
    static readonly Vector3 FxPrimePosition = new(10000, 10000, 0);

    FxExtraConfig Extra => configs.FxExtraConfig;

    /// <summary>
    /// The query is lazy: the needs and flags are checked when the result is enumerated, and again
    /// on each further enumeration.
    /// </summary>
    public IEnumerable<FxEnum> BuildFxPoolWarmUpIds() =>
        database.Entries.Where(entry => IsMet(entry.Need)).Select(entry => Extra.Pick(entry.Type));

    public async Task WarmUpFxPoolsAsync()
    {
        // Priming has to wait for this, because the filter below drops the ids whose pools aren't
        // warmed up.
        await pools.WarmUpAsync(BuildFxPoolWarmUpIds());
        foreach (var id in FirstUsed.Select(Extra.Pick).Where(pools.IsWarmedUp))
            Guard.Run(() => PrimeFx(id));
    }

    /// <summary>Removes the pools of these effects, and creates new ones in the background.</summary>
    public void Renew(FxEnum[] ids)
    {
        pools.DisposePools(ids);
        // The task isn't awaited, so the new pools may not be ready when Renew returns.
        pools.WarmUpAsync(ids).Forget();
    }

    /// <summary>Plays an effect once, so that the first hit of a level doesn't wait for code to be compiled.</summary>
    void PrimeFx(FxEnum id)
    {
        var effect = pools.Pop(id, FxPrimePosition);
        // Damage floaters are given a text as well, so that the code that shows a number also runs
        // once. Other effects lack the component and skip this.
        effect?.Object.Get<FloaterDamageFxComponent>()?.SetText("0");
        effect?.Despawn();
    }

    /// <summary>
    /// A need that isn't listed counts as not met, so a new FxNeed value gets no pools until it has
    /// a line here. FloorDamage is shared by two features and is met if either is on.
    /// </summary>
    bool IsMet(FxNeed need) =>
        need switch
        {
            FxNeed.Always => true,
            FxNeed.MapEvent => configs.MapEventConfig.IsEnabled,
            FxNeed.CannonHealth => configs.CannonHealthConfig.Enabled,
            FxNeed.SmallCannonPerk => configs.PerksConfig.SmallCannonPerkConfig.Enabled,
            FxNeed.Snake => configs.SnakeConfig.IsEnabled,
            FxNeed.FlameMissile => configs.PerksConfig.FlameMissilePerkConfig.Enabled,
            FxNeed.FrostMissile => configs.PerksConfig.FrostMissilePerkConfig.Enabled,
            FxNeed.ExplosionBooster => configs.BoostersConfig.Boosters.Contains(BoostersType.DestroyExplosion),
            FxNeed.DragonBlast => Extra.UseExtraBlastFx || configs.LevelsOrderConfig.HasLevelType((int)LevelType.FallingBlocks),
            FxNeed.Split => Extra.UseSplitFx,
            FxNeed.SplitChildren => Extra.UseSplitChildrenFx,
            FxNeed.FallingBlocks => configs.FallingBlocksConfig.IsEnabled,
            FxNeed.BridgeDefence => configs.BridgeDefenceConfig.IsEnabled,
            FxNeed.Parallax => configs.ParallaxEnvironmentConfig.IsEnabled,
            FxNeed.FloorDamage => IsMet(FxNeed.BridgeDefence) || IsMet(FxNeed.Parallax),
            _ => false,
        };
}

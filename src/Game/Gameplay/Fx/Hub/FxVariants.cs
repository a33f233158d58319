/*
 * Maps a plain effect id to its richer variant when the config flag for that group of effects is
 * on. FxWarmUp and the code that pops effects both need to go through it, so that the pool that
 * was warmed up is the one that is used.
 */
using static Tumbrix.Gameplay.Fx.FxEnum;

namespace Tumbrix.Gameplay.Fx.Hub;

/// <summary>Replaces some effects with richer ones if the <see cref="FxExtraConfig"/> says so.</summary>
static class FxVariants
{
    /// <summary>
    /// An id with no variant, or whose flag is off, comes back unchanged. Picking twice therefore
    /// does no harm: TumbrixFxPrefab becomes TumbrixX1ExtraFxPrefab, which then maps to itself.
    /// </summary>
    public static FxEnum Pick(this FxExtraConfig config, FxEnum plain) =>
        plain switch
        {
            TumbrixFxPrefab when config.UseExtraBlastFx => TumbrixX1ExtraFxPrefab,
            TumbrixX2FxPrefab when config.UseExtraBlastFx => TumbrixX2ExtraFxPrefab,
            TumbrixX3FxPrefab when config.UseExtraBlastFx => TumbrixX3ExtraFxPrefab,
            TumbrixX4FxPrefab when config.UseExtraBlastFx => TumbrixX4ExtraFxPrefab,
            TumbrixPowerUpCoinFxPrefab when config.UseExtraBlastPowerUpFx => TumbrixPowerUpCoinExtra,
            TumbrixPowerUpDiamondFxPrefab when config.UseExtraBlastPowerUpFx => TumbrixPowerUpDiamondExtra,
            BallGroundHitFxPrefab when config.UseGroundHitFx => BallGroundHitExtraFxPrefab,
            BulletHitFxPrefab when config.UseBulletHitFx => BulletHitExtraFxPrefab,
            BossEightDeath when config.UseBossesBlastFx => BossEightExtraDeath,
            BossFloatDeath when config.UseBossesBlastFx => BossFloatExtraDeath,
            BossRollDeath when config.UseBossesBlastFx => BossRollExtraDeath,
            _ => plain,
        };
}

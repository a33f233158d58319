/*
 * Picks the effects for a ball that bursts, splits or hits the ground, by its type and level, the
 * kind of game level and the switches in FxExtraConfig. OnBallDestroyed tries CreatePowerUpFx
 * first and turns to CreateTumbrixFx when that gives null; this one may suppress the effect, show
 * a block's blast or take a burst from PopBurst. Any effect may be null, so each step after a pool
 * must accept that.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Balls.Spawning;
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.PowerUps;
using static Tumbrix.Gameplay.Fx.FxEnum;

namespace Tumbrix.Gameplay.Fx.Hub;

/// <summary>Shows the effects when a ball bursts, splits or hits the ground.</summary>
sealed class BallBursts(FxPoolService pools)
{
    static readonly Vector3 SmallBlock = new(0.7f);

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly BoostersManager boostersManager = null!;

    [Inject]
    readonly BallSortingOrderController ballSortingOrderController = null!;

    FxExtraConfig Extra => remoteConfigsManager.FxExtraConfig;
    /// <summary>
    /// False while there is no level model, because null doesn't equal FallingBlocks.
    /// </summary>
    bool IsBlocksLevel => levelManager.Model?.Parameters.LevelType == LevelType.FallingBlocks;
    float RedColorAfter => levelManager.Model?.RedColorAfter ?? 0;

    public void OnBallDestroyed(BallDestroyedInfo info)
    {
        var ball = info.BallController;
        // Power-ups other than diamonds and coins give null in the first call outside falling
        // blocks levels, and so get the general burst.
        var effect = CreatePowerUpFx(ball) ?? CreateTumbrixFx(info);
        (effect as FxObjectWithEmitters)?.RotateEmitters(ball.Transform.Rotation);
    }

    public void OnSplitBall(ABallController ball)
    {
        if (pools.Pop(FxBallSplit, ball.Transform.Position) is not FxObjectWithSortingOrder effect || ball.View is not ASpriteBallView)
            return;
        // Takes the order of the level below the ball's, but not below 0: level 3 uses 2, and
        // level 0 stays at 0.
        int order = ballSortingOrderController.GetSortingOrder(ball.Model.BallType, Math.Max(ball.Model.Level - 1, 0));
        // The function returns a number worked out beforehand, so later changes to the ball don't
        // move the effect to another order.
        effect.InitSortingOrder(() => order, 1);
    }

    public void OnBallGroundHit(ABallController ball, Vector3 position)
    {
        var model = ball.Model;
        if (model.BallType == BallType.Glass)
            return;
        // BallId 0 and 1 get the small size and higher IDs the full one. Outside blocks levels,
        // the effect takes the ball's colour instead.
        if (IsBlocksLevel)
            pools.Pop(FxBlockGroundHit, position).Scaled(model.BallId >= 2 ? Vector3.One : SmallBlock);
        else
            pools
                .Pop(Extra.Pick(BallGroundHitFxPrefab), position)
                .Tinted(remoteConfigsManager.PrefabReferences.GetBallColor(model, RedColorAfter));
    }

    /// <summary>
    /// Types without their own case show BossEightDeath directly, without a choice by Extra.Pick.
    /// </summary>
    public void PlayBossDeathFx(BallType type, Vector3 position) =>
        pools.Pop(
            type switch
            {
                BallType.BossEight => Extra.Pick(BossEightDeath),
                BallType.BossFloat => Extra.Pick(BossFloatDeath),
                BallType.BossRoll => Extra.Pick(BossRollDeath),
                _ => BossEightDeath,
            },
            position
        );

    FxObject? CreatePowerUpFx(ABallController ball)
    {
        if (ball.Model is not PowerUpBallModel { BallType: BallType.PowerUp } model)
            return null;
        // On these levels the kind of power-up makes no difference.
        if (IsBlocksLevel)
            return pools.Pop(BlockBlast, ball.Transform.Position).Scaled(SmallBlock).Tinted(ball.View.Color);
        return model.PowerUpType switch
        {
            PowerUpType.Diamonds => PopScaled(Extra.Pick(TumbrixPowerUpDiamondFxPrefab), ball),
            PowerUpType.Coins => PopScaled(Extra.Pick(TumbrixPowerUpCoinFxPrefab), ball),
            _ => null,
        };
    }

    FxObject? CreateTumbrixFx(BallDestroyedInfo info)
    {
        var ball = info.BallController;
        var model = info.BallController.Model;
        if (ShouldDisableBlastFx(model.BallType, info.DamageSource))
            return null;
        // Here only BallId 0 is small, unlike in OnBallGroundHit.
        if (model.BallType == BallType.Block)
            return pools
                .Pop(BlockBlast, ball.Transform.Position)
                .Scaled(model.BallId == 0 ? SmallBlock : Vector3.One)
                .Tinted(ball.View.Color);

        bool isExtra = model.BallType == BallType.PowerUp ? Extra.UseExtraBlastPowerUpFx : Extra.UseExtraBlastFx;
        // While the matching switch is on, a ball with flame or frost gets no burst. Power-ups
        // have their own switch, so the two groups can differ.
        if (isExtra && (info.HadFlameEffect || info.HadFrostEffect))
            return null;

        var effect = PopBurst(ball).Tinted(ball.View.Color);
        // Only this kind of burst has a second colour: the accent comes from the ball's original
        // value, while the tint is the view's present colour.
        if (effect is FxObjectBallExplosion explosion)
        {
            explosion.SetAccent(FirstColorOf(model));
            explosion.SetBallData(model.BallType, ball.View.FXParent.Scale);
        }
        return effect;
    }

    Color FirstColorOf(BallModel model) =>
        model.BallType == BallType.PowerUp
            ? Yellow
            : remoteConfigsManager.PrefabReferences.GetValueColor(model.OriginalValue, RedColorAfter);

    /// <summary>
    /// The &amp;&amp; binds tighter than ||, so there are two separate cases: glass destroyed by
    /// the ground, whatever the switches say, and any type but Snake while both the switch is on
    /// and the booster is active.
    /// </summary>
    bool ShouldDisableBlastFx(BallType type, DamageSource source) =>
        type == BallType.Glass && source == DamageSource.Ground
        || Extra.TurnOffTumbrixFxWithExplosionBooster
            && type != BallType.Snake
            && boostersManager.IsBoosterUpActive(BoostersType.DestroyExplosion);

    FxObject? PopBurst(ABallController ball)
    {
        var type = ball.Model.BallType;
        // Covers Dragon and Bubble when extra blasts are on, and Bubble on a blocks level even
        // when they are off.
        if (type is BallType.Dragon or BallType.Bubble && Extra.UseExtraBlastFx || type == BallType.Bubble && IsBlocksLevel)
            return PopScaled(TumbrixDragon, ball);
        // The arms for Snake and Dragon must stay above those for the level alone. At original
        // level 1 a Dragon gets TumbrixX4FxPrefab, but other types get TumbrixX2FxPrefab; level 0
        // or above 3 ends at TumbrixFxPrefab.
        var id = (type, ball.Model.OriginalLevel) switch
        {
            (BallType.Snake, _) => FxSnakeDeath,
            (BallType.Dragon, 0) => TumbrixX2FxPrefab,
            (BallType.Dragon, _) => TumbrixX4FxPrefab,
            (_, 1) => TumbrixX2FxPrefab,
            (_, 2) => TumbrixX3FxPrefab,
            (_, 3) => TumbrixX4FxPrefab,
            _ => TumbrixFxPrefab,
        };
        return pools.Pop(Extra.Pick(id), ball.Transform.Position);
    }

    /// <summary>
    /// Uses the ball's local scale, so the effect grows with the ball.
    /// </summary>
    FxObject? PopScaled(FxEnum id, ABallController ball) => pools.Pop(id, ball.Transform.Position).Scaled(ball.Transform.LocalScale);
}

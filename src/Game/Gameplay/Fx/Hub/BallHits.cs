/*
 * Picks and places the effect for each hit on a ball. The bullet and projectile handlers pack the
 * hit into a Touch, which works out where the sparks appear and how they are turned, and then
 * branch on the level, projectile and ball type. Missile hits skip Touch and explode at the hit
 * position. Short sparks come straight from the pools, while lights that cling to the ball go
 * through the auras. Lightning needs a pair of calls: OnProjectileHit wraps the ball in light, and
 * OnProjectileHitFinished takes that light off again.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Missiles;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.SpawnObjects.Lightnings;
using Tumbrix.Gameplay.SpawnObjects.Mergers;
using Tumbrix.Gameplay.Weapons.Bullets;
using static Tumbrix.Gameplay.Fx.FxEnum;

namespace Tumbrix.Gameplay.Fx.Hub;

/// <summary>Shows the effects of bullets, projectiles and missiles that hit a ball.</summary>
sealed class BallHits(FxPoolService pools, BallAuras auras)
{
    /// <summary>
    /// The order matters, because CreateBossHitFx uses the level number to index this array, and it
    /// starts with the second boss effect, not the first.
    /// </summary>
    static readonly FxEnum[] BossHits = [BulletHitBoss2FxPrefab, BulletHitBoss1FxPrefab, BulletHitBoss3FxPrefab];

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly FlameMissileManager? flameMissileManager;

    [Inject]
    readonly FrostManager? frostManager;

    public FxEnum BulletHitFxId => remoteConfigsManager.FxExtraConfig.Pick(BulletHitFxPrefab);

    public void OnBulletHit(BulletHitInfo info)
    {
        if (info is not BallBulletHitInfo hit)
            return;
        var touch = new Touch(hit.BallModel, hit.BallView, hit.BallPosition, hit.HitPosition);
        // The level type is tested before the ball type, so in a falling-blocks level even a boss
        // gets the block effect. Without a level model the comparison is false and the ball type
        // decides.
        if (levelManager.Model?.Parameters.LevelType == LevelType.FallingBlocks)
            CreateBlockHitFx(touch);
        else if (touch.IsOrdinaryBall)
            CreateBallHitFx(touch);
        else if (hit.BallModel.BallType.IsBoss())
            CreateBossHitFx(touch);
    }

    public void OnProjectileHit(ProjectileHitInfo hit)
    {
        var touch = new Touch(hit.BallModel, hit.BallView, hit.BallPosition, hit.HitPosition);
        switch (hit.Projectile)
        {
            case LightningProjectile when touch.IsOrdinaryBall:
                auras.Wrap(touch.View, touch.Model.OriginalLevel, touch.Angle, FxWarmUp.LightningFxIds);
                break;
            // The light ends when the field lets go of the ball, so only a ball that the field can hold gets one.
            case MergerProjectile { CanCatch: true } merger
                when touch.IsOrdinaryBall && touch.View.Object.Get<BallController>() is { } ball && CaughtBall.CanHold(ball):
                bool isLatestTier = merger.ViewType.HasFlag(ProjectileViewType.LatestTier);
                auras.Wrap(
                    touch.View,
                    touch.Model.OriginalLevel,
                    touch.Slope,
                    isLatestTier ? FxWarmUp.MergerFxIdsLatestTier : FxWarmUp.MergerFxIds
                );
                break;
            // A dragon hit by frost blades gets nothing from this switch, since the last case
            // leaves out frost blades as well.
            case FrostBladesProjectile when touch.Model.BallType != BallType.Dragon:
                auras.Pop(FrostMissileExplosionSpreading, touch.View);
                Explode(FrostMissileExplosion, touch.HitPosition, touch.View, touch.Model);
                break;
            // Merger projectiles are excluded here, so one that can't catch, or whose ball can't
            // be held, shows no sparks instead of falling back to the bullet effect.
            case not (MergerProjectile or FrostBladesProjectile) when touch.IsOrdinaryBall:
                CreateBallHitFx(touch);
                break;
        }
        // This stands outside the switch so that it adds to it: a boss hit by frost blades shows
        // both the frost explosion and the boss sparks.
        if (touch.Model.BallType.IsBoss())
            CreateBossHitFx(touch);
    }

    public static void OnProjectileHitFinished(ProjectileHitInfo hit)
    {
        // The ids must be the ones that OnProjectileHit passed to Wrap, or the light would stay on
        // the ball. A hit whose view is null is skipped.
        if (hit is { Projectile: LightningProjectile, BallView: { } view })
            view.AttachedFx.RemoveFxObjects(FxWarmUp.LightningFxIds);
    }

    public void OnMissileHit(MissileHitInfo hit)
    {
        var type = hit.Missile.Type;
        var view = hit.BallView;
        var model = hit.BallModel;
        Explode(type == MissileType.Frost ? FrostMissileExplosion : FlameMissileExplosion, hit.HitPosition, view, model);
        // The explosion above is shown for each missile hit, but this second effect depends on the
        // ball: frost needs a blasted ball, flame one that can still take damage. A missing
        // manager counts as not upgraded.
        if (type == MissileType.Frost && model.State == BallState.Blasted)
            auras.Pop(frostManager?.IsUpgraded == true ? FrostUpgradedExplosion : FrostExplosion, view);
        else if (type == MissileType.Flame && model.CanTakeDamage)
            auras.PopSortedEffect(
                flameMissileManager?.HasSpreadingEffect() == true ? FlameEffectUpgraded : FlameEffect,
                view,
                attached: true
            );
    }

    static Color ColorOf(PowerUpType prize) =>
        prize switch
        {
            PowerUpType.Coins => Color.Bytes(255, 221, 0),
            PowerUpType.Diamonds => Color.Bytes(255, 50, 221),
            _ => Color.Bytes(229, 90, 0),
        };

    /// <summary>
    /// Normal balls and bubbles lend the explosion their own colour, and a power-up ball lends it
    /// the colour of its prize. For other balls the effect keeps the colours it came with.
    /// </summary>
    void Explode(FxEnum id, Vector3 position, ABallView view, BallModel model)
    {
        var effect = pools.Pop(id, position);
        if (model.BallType is BallType.Normal or BallType.Bubble)
            effect.Tinted(view.Color);
        else if (model is PowerUpBallModel prize)
            effect.Tinted(ColorOf(prize.PowerUpType));
    }

    void CreateBallHitFx(Touch touch)
    {
        if (touch.Model.BallType == BallType.Dragon)
            pools.Pop(BulletHitDragonFxPrefab, touch.InSight, touch.Angle);
        else
            pools.Pop(BulletHitFxId, touch.InSight, touch.Angle).Tinted(touch.View.Color);
    }

    void CreateBlockHitFx(Touch touch)
    {
        if (touch.Model.BallType == BallType.Bubble)
            pools.Pop(FxBulletBubbleBlockHit, touch.HitPosition, touch.Angle);
        else
            pools.Pop(FxBulletBlockHit, touch.HitPosition, touch.Angle).Tinted(touch.View.Color);
    }

    /// <summary>
    /// Each effect serves five levels in a row, then the three repeat: level 12 gives 12 / 5 = 2
    /// and so the third entry, while level 15 gives 3 % 3 = 0 and starts over.
    /// </summary>
    void CreateBossHitFx(Touch touch) => pools.Pop(BossHits[levelManager.LevelNumber / 5 % BossHits.Length], touch.OnOutline, touch.Angle);

    readonly record struct Touch(BallModel Model, ABallView View, Vector3 BallPosition, Vector3 HitPosition)
    {
        public bool IsOrdinaryBall => Model.BallType is BallType.Normal or BallType.Dragon or BallType.Glass or BallType.Bubble;
        Vector3 Inwards => BallPosition - HitPosition;
        /// <summary>
        /// With the centre at (0, 0), a hit at (0, -3) and a radius of 2, Inwards is (0, 3), and
        /// the result is (0, -2), the outline point on the side of the hit.
        /// </summary>
        public Vector3 OnOutline => BallPosition - Inwards.Normalized * View.GetScaledRadius();

        /// <summary>The hit position. For a hit inside the ball, the outline is used, because the ball would cover the sparks.</summary>
        public Vector3 InSight => Inwards.Length() < View.GetScaledRadius() ? OnOutline : HitPosition;

        /// <summary>The slope of the line to the ball's centre, from -90 to 90 degrees.</summary>
        public float Slope => Inwards == default ? 0 : MathF.Atan(Inwards.Y / Inwards.X) * Mathf.Rad2Deg;

        /// <summary>The slope, but 0 for a hit straight above or below the centre.</summary>
        public float Angle => Inwards.X == 0 ? 0 : Slope;
    }
}

/*
 * Burns the ball that a flame missile strikes, and its neighbours when the flame's tier has a
 * spread radius. A hit enters through the base class, which calls Strike only for a ball that can
 * take damage. Strike attaches or restarts the flame and renews its effect, then Spread hurts and
 * ignites the balls around the missile. The tier is looked up through the sub-type of the spawn
 * row.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Missiles;

/// <summary>Sets fire to the ball that a flame missile hits, and with the flame upgrade perk also to the balls around it.</summary>
public sealed class FlameMissileManager() : BaseMissileManager(SpawnObjectType.Flame, PerkType.FlameMissile)
{
    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    /// <summary>
    /// Reused by each spread, so that a hit does not allocate a new array.
    /// </summary>
    readonly Hit[] hitBuffer = new Hit[24];

    /// <summary>
    /// Without the perk the id is null and matches no row, so the radius is 0 and the answer is
    /// false.
    /// </summary>
    public bool HasSpreadingEffect() => SpreadRadiusOf(SpawnObjectId) > 0;

    /// <summary>Sets the ball on fire. Returns false if the spawn table has no flame with this id.</summary>
    internal bool SpawnFlameProjectile(int spawnObjectId, ABallController ballController)
    {
        if (RowOf(spawnObjectId) is not { } row)
            return false;
        Attach<FlameController>(row, ballController, flame => flame.SetTargetBall(ballController));
        return true;
    }

    protected override void Strike(Missile missile, ABallController ball, int spawnObjectId)
    {
        if (!SpawnFlameProjectile(spawnObjectId, ball))
            return;
        Renew(ball, FxEnum.FlameHit, fxManager.PopFlameHit);
        if (SpreadRadiusOf(spawnObjectId) is > 0 and var radius)
            Spread(missile.Transform.Position, radius, ball, spawnObjectId);
    }

    static void Renew(ABallController ball, FxEnum effect, Func<ABallView, FxObject?> pop)
    {
        if (!CanDamageBall(ball) || ball.View is not ASpriteBallView view)
            return;
        // The running effect is removed first, so repeated hits restart it instead of stacking
        // copies.
        view.AttachedFx.RemoveFxObject(effect);
        pop(view);
    }

    float SpreadRadiusOf(int? spawnObjectId) =>
        RowOf(spawnObjectId) is { } row
            ? Array.Find(RemoteConfigsManager.FlameConfigs.Configs, tier => tier.SubTypeId == row.SubTypeId)?.SpreadRadius ?? 0
            : 0;

    void Spread(Vector3 centre, float radius, ABallController hitBall, int spawnObjectId)
    {
        var reached = BallsNearby.Within(centre.XY, radius, hitBuffer);
        long damage = (long)GetDamage().Compute();
        // The filter runs as the loop advances, so a ball that an earlier pass has destroyed is
        // skipped.
        foreach (var other in reached.Where(other => other.Controller != hitBall && other.CanBeHurt))
        {
            other.Controller.HitController.DamageBall(DamageSource.Projectile, centre, damage);
            // The damage may have finished the ball, so it is checked again before it is ignited.
            // The flame is attached directly and not through Strike, so a neighbour does not
            // spread the fire further.
            if (other.CanBeHurt && SpawnFlameProjectile(spawnObjectId, other.Controller))
                Renew(other.Controller, FxEnum.FlameMissileExplosionSpreading, fxManager.PopFlameMissileExplosionSpreading);
        }
        if (reached.Count > 0)
            audioManager.PlaySound("FirePerkExplosion");
    }
}

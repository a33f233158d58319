/*
 * Sends a spark from ball to ball, striking each one it reaches. Init must run before
 * SetTargetBall, which strikes the first ball at once; after that, OnLateUpdate flies the spark
 * towards its target and strikes within Reach. A strike ends in ChangeTarget, which aims at a new
 * ball or disposes of the object. hitConfigIndex selects the settings in force, so code that reads
 * HitConfig depends on running before or after the index moves on.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Elements;

/// <summary>A spark that jumps from ball to ball and strikes each ball only once.</summary>
public sealed class ChainLightningController : BaseElementController
{
    const float Reach = 0.3f;

    [Given]
    public ChainLightningProjectile Projectile = null!;

    [Inject]
    readonly LightningArcs lightningArcs = null!;

    readonly HashSet<BallModel> damagedBalls = [];
    readonly Hit[] hitBuffer = new Hit[20];
    ChainLightningHitConfig[] hitConfigs = [];
    int hitConfigIndex;
    BallReference? targetBall;
    BallReference? previousBall;

    /// <summary>The last known position of the target, and the position of the last strike.</summary>
    Vector3 targetPosition;
    Vector3 previousPosition;

    ChainLightningHitConfig HitConfig => hitConfigs.Row(hitConfigIndex);

    public override void Init(int subTypeId, AItemConfig? itemConfig)
    {
        damagedBalls.Clear();
        hitConfigs = RemoteConfigsManager.ChainLightningConfigs.Configs.Row(subTypeId).HitConfigs;
        hitConfigIndex = 0;
    }

    public void SetTargetBall(ABallController ball)
    {
        Aim(new(ball.Model, ball));
        Transform.Position = targetPosition;
        DamageBall(targetBall!);
    }

    public override void Dispose()
    {
        targetBall = null;
        previousBall = null;
    }

    protected override void OnLateUpdate()
    {
        if (targetBall is null)
            return;
        if (!targetBall.CanBeHurt)
        {
            // A target lost in flight still uses up its entry: with three entries, losing the
            // second ball leaves only the third strike.
            ChangeTarget();
            return;
        }

        targetPosition = targetBall.Centre;
        Transform.Position = Transform.Position.MovedTowards(targetPosition, HitConfig.Speed * Time.Delta);
        if (Vector3.Distance(Transform.Position, targetPosition) <= Reach)
            DamageBall(targetBall);
    }

    void Aim(BallReference ball)
    {
        targetBall = ball;
        targetPosition = ball.Centre;
        Projectile.Init(Math.Max(1, (float)HitConfig.DamageFormula.Compute()), DamageFrequency.DamagePerHit, pushForce: 0);
    }

    void DamageBall(BallReference ball)
    {
        AudioManager.PlaySound("Lightning");
        // The first strike has no previous ball, so its arc starts at the target itself.
        lightningArcs.Show(previousBall, previousBall is null ? targetPosition : previousPosition, ball);
        previousBall = ball;
        // Must be stored before ChangeTarget, because Aim overwrites targetPosition.
        previousPosition = targetPosition;

        ball.Controller.HitController.TryHitProjectile(Projectile.Collider2D, isStayDamage: false);
        damagedBalls.Add(ball.Model);
        bool slows = !Mathf.Approximately(HitConfig.SlowdownRatio, 1) && HitConfig.SlowdownDuration != 0;
        // CanBeHurt is read after the hit, which may have finished the ball.
        if (
            slows
            && ball is { CanBeHurt: true, Controller: BallController { BounceController: { } bounce }, Model.BallType: not BallType.Dragon }
        )
            bounce.ApplySlowdown(HitConfig.SlowdownRatio, HitConfig.SlowdownDuration);
        ChangeTarget();
    }

    void ChangeTarget()
    {
        // The search uses the radius of the current entry. The index moves on only once a ball is
        // found, but before Aim, so that the damage comes from the next entry.
        if (hitConfigIndex + 1 < hitConfigs.Length && NextBall() is { } next)
        {
            hitConfigIndex++;
            Aim(next);
            return;
        }
        DisposeSpawnObject();
    }

    BallReference? NextBall() =>
        BallsNearby
            .Within(targetPosition.XY, HitConfig.RadiusForNextTarget, hitBuffer)
            .Find(ball => ball.CanBeHurt && !damagedBalls.Contains(ball.Model));
}

/*
 * Sorts what touches a ball by layer and turns it into damage, pushes, bounces and signals.
 * OnTouchEnter runs Hit with its series of checks, then TryHitProjectile; lasting contact goes
 * through OnTouchStay, and OnTouchExit undoes what a physics modifier did to the ball's movement.
 * Damage from these paths ends in DamageBall, which hands it to the BallDamage kept for this
 * controller. Init must set the model first, since nothing counts as in play without one. Damage
 * can burst the ball, so the order of steps around DamageBall matters.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Abilities.Barriers;
using Tumbrix.Gameplay.Abilities.Lasers;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Balls.Moving;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Missiles;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.Weapons.Bullets;

namespace Tumbrix.Gameplay.Balls.Hits;

/// <summary>Reacts to objects that touch a ball. Their layer says what they are; their components say how they hurt and push.</summary>
public class BallHitController : Component
{
    const float WeakestPush = 0.001f;

    /// <summary>A ball whose centre is lower than this passes through the barrier.</summary>
    const float BarrierHeight = 3;

    /// <summary>Physics modifiers do not begin to slow or carry an ordinary ball that is nearer to the floor than this.</summary>
    const float GroundClearance = 0.5f;

    [Given]
    public ABallView View = null!;

    [Inject]
    protected readonly SignalHub SignalHub = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly AbilityManager abilityManager = null!;

    [Inject]
    readonly DiContainer diContainer = null!;

    // Reused for every bullet that hits this ball, because there are hundreds of hits a second.
    BallBulletHitInfo? bulletHit;

    public ABallController CurrentBallController => field ??= Object.Get<ABallController>()!;

    /// <summary>
    /// Null if the ball's controller is of another kind. Bounces and pushes are then skipped, but
    /// damage still works.
    /// </summary>
    internal BallController? BallController => CurrentBallController as BallController;

    protected BallModel Model { get; private set; } = null!;

    BallBounceController? Bounce => BallController?.BounceController;
    bool IsInPlay => Model is { State: BallState.Appearing or BallState.Normal };

    /// <summary>
    /// Made on first use and then kept. It is tied to the controller and reads the model at each
    /// hit, so it stays valid when the pool gives the controller a new ball.
    /// </summary>
    BallDamage Damage => field ??= diContainer.Fill(new BallDamage(CurrentBallController));

    public virtual void Init(BallModel ballModel) => Model = ballModel;

    /// <summary>Deals damage to the ball. If that destroys the ball, the ball may be back in its pool when this method returns.</summary>
    public void DamageBall(DamageSource hitSource, Vector3 hitPosition, long damage, bool forceShowCriticalDamage = false) =>
        Damage.Take(hitSource, damage, forceShowCriticalDamage);

    public void SetCaughtState(bool isCaught) => Bounce?.IsEnabled = !isCaught;

    public virtual void Hit(Collider other)
    {
        if (!CanHit(other))
            return;
        CheckHitForBulletAndMissile(other);
        CheckHitForShockWave(other);
        CheckHitForBarrier(other);
        CheckHitForPhysicsModifier(other);
        CheckHitForProjectile(other);
    }

    /// <summary>
    /// Takes damage from a projectile such as a saw. Only some projectiles keep dealing damage while they touch the ball.
    /// </summary>
    public void TryHitProjectile(Collider other, bool isStayDamage)
    {
        // ProjectileOf comes last because it looks up components, which the cheaper tests often
        // make needless.
        if (
            other.Object.Layer is not (Layers.Projectile or Layers.PhysicsModifier)
            || !IsInPlay
            || ProjectileOf(other) is not { } projectile
        )
            return;
        if (projectile.CanDamage(CurrentBallController) && (!isStayDamage || projectile.ApplyStayDamage) && HitsBalls(projectile))
            TakeDamageOf(projectile, other);
    }

    /// <summary>
    /// If either coordinate is infinite or not a number, so is the sum. The position of the other
    /// object then stands in for the contact point.
    /// </summary>
    internal Vector3 GetContactPointOnBall(Collider other) =>
        View.Collider.PointFacing(other) is var point && float.IsFinite(point.X + point.Y) ? point.XYZ : other.Transform.Position;

    protected override void OnTouchEnter(Collider other)
    {
        // For the Projectile layer, Hit only bounces, pushes and announces; the damage follows in
        // TryHitProjectile.
        Hit(other);
        TryHitProjectile(other, isStayDamage: false);
    }

    protected override void OnTouchStay(Collider other)
    {
        if (other.Object.Layer != Layers.LaserBeam)
            TryHitProjectile(other, isStayDamage: true);
        else if (IsInPlay && other.Object.Above<LaserBeamController>() is { } laser)
        {
            // The laser hears of the contact at each call, but damage waits until TryTriggerDamage
            // agrees. The tag of the touched part selects both the trigger and the amount.
            laser.OnBallHit(other, BallController);
            if (laser.TryTriggerDamage(other.Object.Tag))
                DamageBall(DamageSource.Projectile, Transform.Position, laser.GetDamage(other.Object.Tag));
        }
    }

    protected override void OnTouchExit(Collider other)
    {
        // There is no check that the ball is in play, so the modifier's effects are also undone on
        // a ball that has just been blasted.
        if (BallController == null || ModifierOf(other) is not { } modifier)
            return;
        Bounce?.ResetSpeedRatio();
        Bounce?.ResetVelocityRatio();
        Bounce?.DeattachFromCollider2D();
        SignalHub.Get<ProjectileHitFinishedSignal>().Dispatch(Describe(modifier, other));
    }

    /// <summary>
    /// A ball that is still gliding in must really touch the other collider at this moment; for a
    /// ball in normal play the reported touch is enough.
    /// </summary>
    protected virtual bool CanHit(Collider other) => IsInPlay && (Model.State != BallState.Appearing || other.Touches(View.Collider));

    protected virtual void CheckHitForBulletAndMissile(Collider other)
    {
        // A bullet can refuse a ball through CanHit, and a missile that has already hit something
        // is passed over.
        if (other.Object.Layer == Layers.Bullet && other.Object.Get<IBullet>() is { } bullet && bullet.CanHit(Model))
            HitBy(bullet, other);
        else if (other.Object.Layer == Layers.Missile && other.Object.Get<Missile>() is { Hit: false } missile)
            HitBy(missile);
    }

    protected virtual void CheckHitForShockWave(Collider other)
    {
        if (other.Object.Layer != Layers.ShockWave || other.Object.Above<IShockWave>() is not { } wave)
            return;
        if (wave.CauseDamage())
            DamageBall(DamageSource.Projectile, Transform.Position, wave.GetDamage(0));
        // Push and damage are independent: a wave can do either, both or neither. A force of 0
        // leaves the ball's velocity alone.
        if (wave.GetPushForce() is not 0 and var force)
            BallController?.SetInitialVelocity(BallPush.AwayFrom(other.Transform.Position, BallController) * force);
    }

    protected virtual void CheckHitForBarrier(Collider other)
    {
        // The height tested is that of the barrier's point nearest to the ball's centre. At 2.9
        // nothing happens; at 3 the ball bounces.
        if (other.Object.Layer != Layers.Barrier || other.ClosestPoint(Transform.Position.XY) is not { Y: >= BarrierHeight } contact)
            return;
        Bounce?.CollideBlock(other.Transform.Position.XY, contact);
        if (abilityManager.GetAbilityController(AbilityType.Barrier) is BarrierAbilityController barrier && barrier.IsDealDamage())
            DamageBall(DamageSource.Barrier, contact.XYZ, barrier.GetDamage(0));
        // Sent even if the barrier deals no damage. GlassBallController relies on it to shatter
        // its ball.
        SignalHub.Get<BallBlockHitSignal>().Dispatch(CurrentBallController, contact.XYZ);
    }

    protected virtual void CheckHitForPhysicsModifier(Collider other)
    {
        if (ModifierOf(other) is not { } modifier)
            return;
        // The clearance is measured from the ball's lowest point: a centre at 1.7 with a radius of
        // 1.28 leaves 0.42, so the movement stays as it is. Balls without a BallView skip this
        // test. Signal and damage follow in either case.
        if (Bounce is { } bounce && !(View is BallView && Transform.Position.Y - View.GetScaledRadius() <= GroundClearance))
        {
            bounce.SetSpeedRatio(modifier.Speed);
            bounce.SetVelocityRatioX(modifier.VelocityRatio.X);
            bounce.SetVelocityRatioY(modifier.VelocityRatio.Y);
            if (modifier.Collider2D is { } carrier)
                bounce.AttachToCollider2D(carrier);
        }
        SignalHub.Get<ProjectileHitSignal>().Dispatch(Describe(modifier, other));
        // The damage comes last. If it bursts the ball, what was attached to the ball goes with it, and not to the next ball from the pool.
        if (modifier.CanDamage(CurrentBallController))
            TakeDamageOf(modifier, other);
    }

    protected virtual void CheckHitForProjectile(Collider other)
    {
        // Asks again whether the ball is in play, because an earlier check in the same Hit may
        // have burst it.
        if (other.Object.Layer != Layers.Projectile || !IsInPlay || ProjectileOf(other) is not { } projectile || !HitsBalls(projectile))
            return;
        // Described before the bounce and the push, so that the signal carries the positions at
        // contact.
        var hit = Describe(projectile, other);
        // On a first touch this comes before the projectile's damage, so the projectile gets the
        // hit points that the ball had until then.
        projectile.OnDamage(Model.Value);
        if (projectile.IsObstacle && !Model.BallType.IsBoss())
            Bounce?.CollideObstacle(other.Transform.Position.XY, other.ClosestPoint(Transform.Position.XY));
        // PushForce doesn't change the force of this push. It scales the point that the ball is pushed away from.
        if (CanBePushed(projectile.PushForce) && cannonManager.GetMainCannon() is { } cannon)
            BallPush.Knock(BallController!, cannon.Transform.Position * projectile.PushForce, force: 1);
        SignalHub.Get<ProjectileHitSignal>().Dispatch(hit);
    }

    /// <summary>
    /// The collider may sit on a child of the projectile, so the parent is tried too, but nothing
    /// higher up.
    /// </summary>
    static IProjectile? ProjectileOf(Collider other) => other.Object.Get<IProjectile>() ?? other.Object.Parent?.Get<IProjectile>();

    static IObjectSpeedVelocityProjectile? ModifierOf(Collider other) =>
        other.Object.Layer == Layers.PhysicsModifier ? other.Object.Get<IObjectSpeedVelocityProjectile>() : null;

    /// <summary>
    /// Either flag is enough, so a projectile marked only for bosses passes this test for ordinary
    /// balls too.
    /// </summary>
    static bool HitsBalls(IProjectile projectile) =>
        (projectile.CollidableEntities & (CollidableEntities.Ball | CollidableEntities.Boss)) != 0;

    /// <summary>
    /// True only if BallController isn't null, which the callers rely on when they pass it to
    /// Knock.
    /// </summary>
    bool CanBePushed(float force) => force > WeakestPush && BallController != null && !Model.BallType.IsBoss();

    ProjectileHitInfo Describe(IProjectile projectile, Collider other) =>
        new(projectile, Model, GetContactPointOnBall(other), Transform.Position, View);

    /// <summary>
    /// The cast drops the fraction, so a damage of 2.9 deals 2 before any bonus, and 0.9 deals
    /// nothing.
    /// </summary>
    void TakeDamageOf(IProjectile projectile, Collider other) =>
        DamageBall(
            DamageSource.Projectile,
            other.Transform.Position,
            (long)projectile.Damage,
            projectile.ShouldShowCriticalDamage(CurrentBallController)
        );

    void HitBy(IBullet bullet, Collider other)
    {
        // The next bullet overwrites this object, so a listener that needs the values after the
        // signal must copy them. The view needs no update, but the other fields are set again for
        // each hit.
        var hit = bulletHit ??= new(bullet, default, Model, default, View);
        hit.Bullet = bullet;
        hit.HitPosition = GetContactPointOnBall(other);
        // Stored before the damage, since a burst may give this controller another model before
        // the signal goes out.
        hit.BallModel = Model;
        hit.BallPosition = Transform.Position;
        bullet.SetHit(Model);
        DamageBall(DamageSource.Projectile, hit.HitPosition, bullet.Value);
        if (bullet.Config is { } config && CanBePushed(config.PushForce))
            BallPush.Knock(BallController!, other.Transform.Position, config.PushForce);
        SignalHub.Get<BulletHitSignal>().Dispatch(hit);
    }

    void HitBy(Missile missile)
    {
        // Records model and position before the missile and the ball react, so the signal still
        // describes the moment of impact.
        var hit = new MissileHitInfo(missile, View, Model, missile.Transform.Position);
        missile.OnMissileHit(CurrentBallController);
        DamageBall(DamageSource.Missile, hit.HitPosition, missile.Value);
        audioManager.PlaySound("Explosion");
        SignalHub.Get<MissileHitSignal>().Dispatch(hit);
    }
}

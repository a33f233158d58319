/*
 * Prepares a ring of blades around a frozen ball and later sends them flying. The calls must run
 * in the order Init, Setup, Activate: Init picks the tier, Setup places and arms the blades, and
 * Activate launches them. Until then OnUpdate keeps the ring on its ball; afterwards it moves each
 * active blade. The ring ends when its delay runs out, when worn-out blades leave none active, or
 * at once if it has no blades.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Missiles;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Elements;

/// <summary>A ring of blades that rides unseen on a frozen ball, and flies apart when the frost shatters.</summary>
sealed class FrostBladesController : BaseElementController
{
    const float FlightSeconds = 5;

    /// <summary>All blades of the template. A ring uses the first <see cref="BladesCount"/> of them.</summary>
    public FrostBladesProjectile[] Projectiles = [];

    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly FrostManager? frostManager;

    [Inject]
    readonly FrostMissileManager? frostMissileManager;

    readonly List<FrostBladesProjectile> wornOut = [];
    FrostBladesConfig config = null!;
    BallReference? targetBall;
    Tween disposeDelay;
    long currentDamage;
    bool isActivated;

    /// <summary>The number of blades in the ring. It is stored, because perks may change before the blades fly.</summary>
    public int BladesCount { get; private set; }

    public override void Init(int subTypeId, AItemConfig? itemConfig)
    {
        config = RemoteConfigsManager.FrostBladesConfigs.Configs.Row(subTypeId);
        isActivated = false;
    }

    public void Setup(ABallController ball)
    {
        targetBall = new(ball.Model, ball);
        Transform.Position = targetBall.Centre;
        currentDamage = Math.Max(1, (long)config.DamageFormula.Compute());
        // Perks add to the tier's count, but the ring can't have more blades than the template
        // holds. A missing manager adds none.
        BladesCount = Mathf.Clamp(config.BladesCount + (frostManager?.GetBladesCount() ?? 0), 0, Projectiles.Length);
        float firstAngle = Rng.Range(0f, 360f);
        foreach (var (index, blade) in Projectiles.Take(BladesCount).Index())
        {
            // Spreads the blades evenly from a random start: four blades starting at 30 degrees
            // stand at 30, 120, 210 and 300. With no blades the loop doesn't run, so nothing is
            // divided by zero.
            float angle = firstAngle + index * 360f / BladesCount;
            float radius = ball.View.GetScaledRadius() + config.Size * blade.RadiusOffset;
            blade.Transform.LocalPosition = (Vector2.FromAngle(angle) * radius).XYZ;
            // Turns the blade's Up outwards, the direction in which Fly moves it. At angle 0, to
            // the right of the ball, the blade is turned by -90 degrees.
            blade.Transform.LocalAngle = angle - 90;
            blade.Transform.LocalScale = new(config.Size);
            blade.Init(currentDamage, DamageFrequency.DamagePerHit, pushForce: 0);
        }
    }

    public void Activate()
    {
        // A second call would launch the blades again and start another delay. Only Init makes the
        // ring ready for a new launch.
        if (isActivated)
            return;
        isActivated = true;
        disposeDelay = Tween.After(FlightSeconds, DisposeSpawnObject);
        foreach (var blade in Projectiles.Take(BladesCount))
            blade.Launch(frostManager?.IsUpgraded == true);
        if (BladesCount > 0)
            return;

        // Without blades, the damage of one blade goes straight to the ball, if it is still on the
        // field.
        if (targetBall is { IsOnField: true })
            targetBall.Controller.HitController.DamageBall(DamageSource.Projectile, Transform.Position, currentDamage);
        DisposeSpawnObject();
    }

    public override void Dispose()
    {
        // A delay left running could dispose of the object during a later use.
        disposeDelay.Kill();
        wornOut.Clear();
        targetBall = null;
        foreach (var blade in Projectiles)
            blade.Object.IsActive = false;
    }

    /// <summary>
    /// Subscribes here and not in Init, which can run again and would then add the handlers twice.
    /// </summary>
    protected override void OnCreate()
    {
        foreach (var blade in Projectiles)
        {
            blade.OnTriggerEnterAction += OnProjectileTriggerEnter;
            blade.OnGetDamage += OnProjectileGetDamage;
        }
    }

    protected override void OnUpdate()
    {
        // Clears the blades that hit something since the last update before any blade moves, so a
        // worn-out blade doesn't fly on.
        if (wornOut.Count > 0)
            RemoveWornOut();
        if (!isActivated && targetBall is { IsOnField: true })
            Transform.Position = targetBall.Centre;
        foreach (var blade in Projectiles)
        {
            if (blade.Object.IsActive)
                Fly(blade);
        }
    }

    void Fly(FrostBladesProjectile blade)
    {
        var position = blade.Transform.Position += blade.Transform.Up * config.Speed * Time.SmoothDelta;
        if (position.Y > 0)
            return;
        // A landed blade is only switched off. If the last blade lands, the ring stays until
        // disposeDelay ends it.
        blade.Object.IsActive = false;
        fxManager.PopFrostBladeHitGroundFx(position with { Y = 0 });
    }

    // The blade stays active until OnUpdate. If it were switched off here, OnProjectileTriggerEnter would not be called for this hit.
    void OnProjectileGetDamage(IProjectile blade, long ballValue)
    {
        if (config.CanBeDestroyed)
            wornOut.Add((FrostBladesProjectile)blade);
    }

    void RemoveWornOut()
    {
        // A blade that hit two balls may be listed twice, which does no harm because switching it
        // off again changes nothing.
        wornOut.ForEach(blade => blade.Object.IsActive = false);
        wornOut.Clear();
        if (!Projectiles.Any(blade => blade.Object.IsActive))
            OnDestroyObject();
    }

    // The ball has already taken the blade's damage, and may be destroyed.
    void OnProjectileTriggerEnter(FrostBladesProjectile blade, Collider other)
    {
        if (other.Object.Get<ABallController>() is not { } ball)
            return;
        AudioManager.PlaySound("ShardHit");
        // A FreezeChance of 0.25 freezes on rolls below 0.25, and 0 never does. If the roll
        // succeeds but CanFreeze refuses the ball, the HitBlade state isn't shown either.
        if (!config.CanFreezeBall || config.FreezeChance <= Rng.Unit())
            FrostEffects.Of(ball.View)?.SetState(BallEffectState.HitBlade);
        else if (CanFreeze(ball))
            frostMissileManager?.SpawnFrostProjectile(config.FrostSpawnObjectId, ball);
    }

    /// <summary>
    /// The ball that carried the ring is left out, which is why targetBall is kept after the
    /// launch. A ball that already has frost doesn't get a second one.
    /// </summary>
    bool CanFreeze(ABallController ball) =>
        ball.Model != targetBall?.Model
        && BaseMissileManager.CanDamageBall(ball)
        && !ball.View.AttachedSpawnObjects.HasSpawnObject(SpawnObjectType.Frost);
}

/*
 * Takes one ball through freezing, shattering and the removal of its frost. Init must come first,
 * because it loads the tier that the later steps read. SetTargetBall dresses the ball in its
 * effect and then freezes it or, if it can't be hurt, drops the frost at once. While the frost
 * holds, OnLateUpdate follows the ball, and Shatter runs when the timer ends or the ball can no
 * longer be hurt. The effect gets callbacks that launch the blades and release the ball.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Elements;

/// <summary>The frost on one ball. The ball can't burst until the frost has shattered.</summary>
public sealed class FrostController : BaseElementController, IBallDestroyBlocker
{
    /// <summary>Seconds from the shattering until the frost is removed. The blades are launched within that time.</summary>
    const float ExplosionSeconds = 0.7f;

    [Given]
    public FrostProjectile Projectile = null!;

    [Inject]
    readonly FrostManager? frostManager;

    FrostConfig config = null!;
    BallReference? targetBall;
    BaseFrostEffect? frostEffect;
    FrostBladesController? bladesController;

    /// <summary>The timer until the frost shatters, and then until the frost is removed.</summary>
    Tween next;
    /// <summary>
    /// Lets Shatter run once per Init, although OnLateUpdate calls it in each frame in which the
    /// ball can't be hurt.
    /// </summary>
    bool isShattered;
    /// <summary>
    /// Separate from isShattered, since the ball may burst after the timer has already shattered
    /// the frost.
    /// </summary>
    bool isBlasting;

    /// <summary>
    /// False from Init until the effect's finish callback or DisposeFrost sets it, so the removal
    /// releases the ball even without that callback.
    /// </summary>
    public bool CanDestroyBall { get; private set; }

    /// <summary>
    /// A tier of 3 seconds with 1.5 extra from perks gives 4.5. Without a manager, the tier's time
    /// stands alone.
    /// </summary>
    float FrostDuration => config.Lifetime + (frostManager?.GetExtraDuration() ?? 0);

    bool IsUpgraded => frostManager?.IsUpgraded == true && config.SpawnFrostBlades;

    public override void Init(int subTypeId, AItemConfig? itemConfig)
    {
        frostEffect?.SetState(BallEffectState.Init);
        // A timer left from an earlier use would shatter the new frost too soon.
        next.Kill();
        isShattered = false;
        isBlasting = false;
        CanDestroyBall = false;
        config = RemoteConfigsManager.FrostConfigs.Configs.Row(subTypeId);
        Projectile.Arm((float)config.DamageFormula.Compute(), config.DamageCooldown);
    }

    public void SetTargetBall(ABallController ball)
    {
        AudioManager.PlaySound("Freezing");
        targetBall = new(ball.Model, ball);
        Transform.Position = targetBall.Centre;
        frostManager?.RegisterFrostController(this);
        frostEffect = FrostEffects.Dress(ball);
        frostEffect.Init(
            new FrostEffectStateParams(FrostDuration, IsUpgraded, PreActivateBlades, ActivateBlades, () => CanDestroyBall = true)
        );
        // A ball that can't be hurt is not frozen, and its frost goes within this call, without
        // the wait of ExplosionSeconds.
        if (targetBall.CanBeHurt)
        {
            Freeze(ball, frostEffect);
            return;
        }
        Shatter();
        DisposeFrost();
    }

    /// <summary>Must also work while the frost still holds, because the field can be cleared at any time.</summary>
    public override void Dispose()
    {
        next.Kill();
        Projectile.Deactivate();
        frostManager?.UnregisterFrostController(this);
        frostEffect?.SetState(BallEffectState.Dispose);
        if (bladesController is not null)
            SpawnObjectsManager.DespawnObject(bladesController);
        // With these references cleared, Shatter and OnLateUpdate do nothing, and blades that
        // arrive late are despawned.
        bladesController = null;
        frostEffect = null;
        targetBall = null;
    }

    protected override void OnLateUpdate()
    {
        if (targetBall is null)
            return;
        if (targetBall.CanBeHurt)
        {
            Transform.Position = targetBall.Centre;
            return;
        }

        // A ball that has only become immortal loses its frost, but does not burst.
        if (!isBlasting && targetBall.Model.State == BallState.Blasted)
        {
            isBlasting = true;
            frostEffect?.SetState(BallEffectState.Blasting);
        }
        Shatter();
    }

    void Freeze(ABallController ball, BaseFrostEffect effect)
    {
        Projectile.SetTargetBall(targetBall);
        effect.SetState(BallEffectState.Hit);
        ball.MoveController.ApplyFreeze(effect.HideDelay + FrostDuration);
        // With a lifetime of zero or less no timer starts, whatever perks add. The frost then
        // holds until the ball can't be hurt or Dispose is called.
        if (config.Lifetime > 0)
            next = Tween.After(FrostDuration, Shatter);
        if (config.SpawnFrostBlades)
            SpawnBlades(ball);
    }

    void SpawnBlades(ABallController ball)
    {
        if (RemoteConfigsManager.SpawnObjectsConfig.Find(config.FrostBladesSpawnObjectId) is not { Type: SpawnObjectType.FrostBlades } row)
            return;
        if (bladesController is null)
        {
            SpawnObjectsManager.SpawnObject(row, new(), itemConfig: null, callback: OnBladesSpawned);
            return;
        }
        // Blades still held from an earlier target are set up again, so there is no second set.
        bladesController.Init(row.SubTypeId, itemConfig: null);
        bladesController.Setup(ball);
    }

    void OnBladesSpawned(ISpawnObject spawned)
    {
        // When the blades arrive, the frost may be gone or may already hold a set. Keeping them
        // would leave a set that Dispose can't reach.
        if (spawned is not FrostBladesController blades || targetBall is null || bladesController is not null)
        {
            SpawnObjectsManager.DespawnObject(spawned);
            return;
        }
        bladesController = blades;
        blades.Setup(targetBall.Controller);
    }

    void PreActivateBlades()
    {
        if (bladesController is not null)
            AudioManager.PlaySound("ShardsShot");
    }

    // The blades outlive the frost. bladesController is cleared, so that Dispose doesn't remove them.
    void ActivateBlades()
    {
        var blades = bladesController;
        bladesController = null;
        blades?.Activate();
    }

    void Shatter()
    {
        if (isShattered || frostEffect is null)
            return;
        isShattered = true;
        frostEffect.SetState(BallEffectState.Explosion);
        AudioManager.PlaySound(IsUpgraded ? "IcePerkExplosionMaxUpgrade" : "IcePerkExplosion");
        Projectile.Deactivate();
        // If the ball caused the shattering, the first timer is still running. It must end before
        // next can time the removal.
        next.Kill();
        next = Tween.After(ExplosionSeconds, DisposeFrost);
    }

    void DisposeFrost()
    {
        CanDestroyBall = true;
        DisposeSpawnObject();
    }
}

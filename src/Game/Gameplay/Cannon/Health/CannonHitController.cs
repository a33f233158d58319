/*
 * Sorts out what touches a cannon. OnTouchEnter drops touches that can't hurt, by layer, state and
 * kind of object, and passes the rest to BreakShield or TakeHit. The hit itself doesn't lower the
 * health here: the signal carries the model and the damage, and TakeHit reads IsHit after the
 * dispatch to see whether the cannon is lost. Refresh readies the shield for a level, and a second
 * chance restores the full health.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Cannon.Cameras;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Cannon.Health;

/// <summary>Decides whether a touch hurts the cannon: lets the shield take it, or reports it with <see cref="CannonHitSignal"/>.</summary>
public sealed class CannonHitController : Component
{
    const string ShieldGhost = "ShieldGhost";
    const float ShieldBlinkDelay = 0.01f;

    [Given]
    public CannonController Cannon = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly BoostersManager boostersManager = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly CannonGhostManager cannonGhostManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    bool isShieldActive;
    bool isUsedShield;
    float shieldGhostDuration;
    bool shieldGhostView;

    CannonModel Model => Cannon.CannonModel;
    bool IsMain => Model.Type == CannonType.Main;

    bool IsVulnerable =>
        !Model.IsHit
        && gameStateManager.ActiveState == GameState.Playing
        && !cannonGhostManager.IsGhost
        && !remoteConfigsManager.GameCoreConfig.IsCannonImmortal;

    protected override void OnEnable() => signalHub.Get<SecondChanceUsedSignal>().AddListener(OnSecondChanceUsed);

    protected override void OnDisable() => signalHub.Get<SecondChanceUsedSignal>().RemoveListener(OnSecondChanceUsed);

    protected override void OnTouchEnter(Collider other)
    {
        // A projectile has to be on the ball layer too, or it is ignored here.
        if (other.Object.Layer != Layers.Ball || !IsVulnerable)
            return;
        var ball = other.Object.Get<ABallController>();
        // A satellite ignores balls, but a projectile without a ball controller still goes on to
        // the check below.
        if (ball != null && (ball.Model.State == BallState.Blasted || Model.Type == CannonType.Satellite))
            return;
        var projectile = HarmfulProjectile(other.Object);
        if (ball == null && projectile == null)
            return;

        if (IsMain && isShieldActive && !isUsedShield)
            BreakShield();
        else
            TakeHit(ball, projectile);
    }

    /// <summary>Prepares the shield for a new level.</summary>
    internal void Refresh()
    {
        isUsedShield = false;
        if (IsMain && boostersManager.IsBoosterUpActive(BoostersType.Shield))
            Cannon.ActivateShield();
    }

    /// <summary>
    /// Stores what BreakShield needs later. With ghostView, all cannons become ghosts and look like
    /// it; without it, the main cannon becomes one with no change of look.
    /// </summary>
    public void SetShieldActive(bool isActive, float ghostDuration, bool ghostView)
    {
        isShieldActive = isActive;
        shieldGhostDuration = ghostDuration;
        shieldGhostView = ghostView;
    }

    internal void ResetHitState() => Model.IsHit = false;

    /// <summary>
    /// Looks at the object, then at its direct parent and no higher. A projectile on the object
    /// settles it: without the Cannon flag the answer is null, whatever the parent has.
    /// </summary>
    static IProjectile? HarmfulProjectile(SceneObject other) =>
        (other.Get<IProjectile>() ?? other.Parent?.Get<IProjectile>()) is { } projectile
        && projectile.CollidableEntities.HasFlag(CollidableEntities.Cannon)
            ? projectile
            : null;

    void BreakShield()
    {
        hapticsController.PlayAction(HapticsActions.BallHitCannonShield);
        Cannon.DestroyShield(animateHit: true);
        if (shieldGhostView)
            cannonManager.SetAllCannonsGhost(ShieldGhost, shieldGhostDuration, ShieldBlinkDelay, setView: true);
        else
            cannonManager.SetMainCannonGhost(ShieldGhost, shieldGhostDuration, setView: false);
        // Later touches go to TakeHit until Refresh, so the ghost seconds above are what covers
        // the moments right after the break.
        isUsedShield = true;
        signalHub.Get<CannonShieldBrokenSignal>().Dispatch();
    }

    void TakeHit(ABallController? ball, IProjectile? projectile)
    {
        if (projectile != null)
            signalHub.Get<CannonHitSignal>().Dispatch(Model, (long)projectile.Damage, 1);
        else if (ball != null)
            Report(ball);

        if (IsMain)
        {
            ball?.View.AnimateCannonHit();
            // IsHit was false when the touch was let in, so true here means that a listener of the
            // signal has just marked the cannon as destroyed.
            if (ball != null && Model.IsHit)
                FatalFlash.Play(ball.View);
            hapticsController.PlayAction(
                hapticsController.IsExtendedHapticsEnabled ? HapticsActions.HitCannon : HapticsActions.UITapToPlay
            );
            signalHub.Get<ShakeCameraSignal>().Dispatch(CameraShakeType.BallHitCannon, 0);
        }
        audioManager.PlaySound("CannonHit");
    }

    void Report(ABallController ball)
    {
        // Written before the signal goes out, so a listener can already read it. A hit that the
        // cannon survives sets it too, and a later ball overwrites it.
        if (levelManager.Model is { } level)
        {
            bool isBlock = level.Parameters.LevelType == LevelType.FallingBlocks;
            // The cast takes the number of the ball type as it is, so a type needs the same number
            // in LevelEndReason.
            level.LevelEndReason = isBlock ? LevelEndReason.FallingBlocksFelt : (LevelEndReason)ball.Model.BallType;
        }
        signalHub.Get<CannonHitSignal>().Dispatch(Model, ball.Model.Value, ball.View.GetScaledRadius());
    }

    void OnSecondChanceUsed()
    {
        ResetHitState();
        // Goes through the property, so the health event fires unless the health is already full.
        Model.Health = Model.FullHealth;
    }
}

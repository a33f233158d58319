using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Pools;

namespace Tumbrix.Gameplay.Balls;

/// <summary>A ball that shatters on the ground and on the barrier.</summary>
public sealed class GlassBallController : BallController
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    /// <summary>In bridge levels, the bridge's listener runs first and reads the ball's value before the ball shatters.</summary>
    protected override void OnEnable()
    {
        signalHub.Get<BallGroundHitSignal>().AddListener(OnBallHitObstacle);
        signalHub.Get<BallBlockHitSignal>().AddListener(OnBallHitObstacle);
    }

    protected override void OnDisable()
    {
        signalHub.Get<BallGroundHitSignal>().RemoveListener(OnBallHitObstacle);
        signalHub.Get<BallBlockHitSignal>().RemoveListener(OnBallHitObstacle);
    }

    void OnBallHitObstacle(ABallController ball, Vector3 position)
    {
        if (ball.Model != Model)
            return;
        fxManager.OnGlassBallDestroyedByObstacle(position).Tinted(View.Color);
        HitController.DamageBall(DamageSource.Ground, position, Model.Value, forceShowCriticalDamage: false);
    }
}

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

    protected override void OnCreate()
    {
        signalHub.Get<BallGroundHitSignal>().AddListener(OnBallHitObstacle, this);
        signalHub.Get<BallBlockHitSignal>().AddListener(OnBallHitObstacle, this);
    }

    void OnBallHitObstacle(ABallController ball, Vector3 position)
    {
        if (ball.Model != Model)
            return;
        fxManager.OnGlassBallDestroyedByObstacle(position).Tinted(View.Color);
        HitController.DamageBall(DamageSource.Ground, position, Model.Value, forceShowCriticalDamage: false);
    }
}

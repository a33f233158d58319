/*
 * Starts a ball and passes pushes, spin and velocity queries to its bounce controller. With any
 * other kind of movement, pushes and spin do nothing and the velocity is zero.
 */
using Tumbrix.Gameplay.Balls.Moving;

namespace Tumbrix.Gameplay.Balls;

public class BallController : ABallController
{
    /// <summary>Null for a block, which is moved by its row.</summary>
    public BallBounceController? BounceController => MoveController as BallBounceController;

    public override void Init(BallModel model, int order)
    {
        // The base call comes first, because it sets the Model that SetInitialVelocity reads.
        base.Init(model, order);
        MoveController.IsEnabled = true;
        Transform.LocalAngle = Rng.Range(-60, 60);
    }

    public override void SetInitialVelocity(Vector2 force)
    {
        if (Model.State == BallState.Normal)
            BounceController?.AddForce(force);
    }

    public override void SetInitialTorque(float torque) => BounceController?.AddTorque(torque);

    public virtual Vector2 GetVelocity() => BounceController?.Velocity ?? default;
}

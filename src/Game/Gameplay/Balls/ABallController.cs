using Tumbrix.Gameplay.Balls.Hits;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Balls.Moving;

namespace Tumbrix.Gameplay.Balls;

/// <summary>One ball in play: its model, and the components for its look, hits and movement. A reused object gets a new model.</summary>
public abstract class ABallController : Component
{
    [Given]
    public ABallView View = null!;

    [Given]
    public BallHitController HitController = null!;

    [Given]
    public BallMoveController MoveController = null!;

    public BallModel Model { get; protected set; } = null!;

    /// <summary>Begins a ball's life on this object.</summary>
    public virtual void Init(BallModel model, int order)
    {
        Model = model;
        View.Init(model, order);
        HitController.Init(model);
        MoveController.Init(model);
    }

    /// <summary>Adds to the velocity of a ball that flies freely.</summary>
    public virtual void SetInitialVelocity(Vector2 force) { }

    public virtual void SetInitialTorque(float torque) { }

    /// <summary>The area above the ball's centre where the number of a hit may appear.</summary>
    public Rect GetCommonDamageRect()
    {
        var center = View.Transform.Position;
        var radius = View.GetScaledRadius();
        var width = 1f;
        var shift = 0f;
        if (this is BallController ball && ball.GetVelocity() is { Y: > 0 } velocity)
        {
            width = Math.Clamp(1 / velocity.X, 0.5f, 1);
            shift = velocity.X < 0 ? radius : 0;
        }
        return new(center.X - radius + shift, center.Y + 0.62f * radius, 2 * radius * width, Math.Clamp(0.35f * radius, 0.35f, 1));
    }
}

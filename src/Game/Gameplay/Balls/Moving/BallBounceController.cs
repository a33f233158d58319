using Tumbrix.Gameplay.Cannon.Cameras;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Gameplay.Surroundings;

namespace Tumbrix.Gameplay.Balls.Moving;

/// <summary>Lets a ball fall, and bounce off walls and floor. From the floor, each size of ball rises to its own height.</summary>
public class BallBounceController : BallMoveController
{
    const float ShakePerLevel = 0.03f;
    static readonly string[] BounceSounds = ["Bounce1", "Bounce2", "Bounce3", "Bounce4"];

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly EnvironmentCollidersController environmentCollidersController = null!;

    Vector2 velocity;
    Vector2 velocityRatio = Vector2.One;
    float angularVelocity;

    // The sideways speed that the ball takes on at the next wall; 0 for none.
    float fixedVelocityX;
    Collider? carrier;
    Vector3 placeOnCarrier;

    public virtual Vector2 Velocity
    {
        get => velocity;
        protected set => velocity = value;
    }
    public virtual Vector2 VelocityRatio => velocityRatio;

    /// <summary>How fast the ball turns while nothing slows it down.</summary>
    public float Spin => angularVelocity;
    public bool IsAttachedToBoxCollider2D => carrier.IsAlive();
    public float ScaledRadius => GetColliderRadius() * Transform.LocalScale.X;

    float BounceSpeed =>
        BallModel.BounceLevel switch
        {
            1 => RemoteConfigsManager.BallCoreConfig.MediumBallBounce,
            2 => RemoteConfigsManager.BallCoreConfig.BigBallBounce,
            3 => RemoteConfigsManager.BallCoreConfig.ExtraBigBallBounce,
            _ => RemoteConfigsManager.BallCoreConfig.SmallBallBounce,
        };

    public override void Init(BallModel model)
    {
        base.Init(model);
        Transform.Angle = 0;
        velocity = default;
        velocityRatio = Vector2.One;
        angularVelocity = 0;
        fixedVelocityX = 0;
        SpeedRatio = 1;
        DeattachFromCollider2D();
    }

    public Vector2 GetVelocity() => Velocity;

    public virtual void AddForce(Vector2 force) => velocity += force;

    internal void AddTorque(float torque) => angularVelocity += torque;

    public void SetTorque(float torque) => angularVelocity = torque;

    public virtual void SetSpeedRatio(float ratio) => SpeedRatio = ratio;

    public virtual void ResetSpeedRatio() => SpeedRatio = 1;

    public virtual void SetVelocityRatioX(float ratio) => velocityRatio.X = ratio;

    public virtual void SetVelocityRatioY(float ratio)
    {
        velocityRatio.Y = ratio;
        velocity.Y = 0;
    }

    public virtual void ResetVelocityRatio() => velocityRatio = Vector2.One;

    /// <summary>Makes the ball move along with the collider from now on.</summary>
    internal void AttachToCollider2D(Collider collider)
    {
        carrier = collider;
        placeOnCarrier = collider.Transform.PointToLocal(Transform.Position);
    }

    internal void DeattachFromCollider2D() => carrier = null;

    /// <summary>Sets the sideways speed that the ball takes on at the next wall, unless one is set already or a freeze is active.</summary>
    internal void SetFixedXVelocity(float speed)
    {
        if (fixedVelocityX == 0 && !PowerUpManager.IsPowerUpActive(PowerUpType.Freeze))
            fixedVelocityX = speed * velocity.X < 0 ? -speed : speed;
    }

    internal void CheckFixedVelocityX()
    {
        if (fixedVelocityX != 0)
        {
            velocity.X = fixedVelocityX;
            fixedVelocityX = 0;
        }
    }

    /// <summary>Makes the ball bounce if it lands on top of the barrier.</summary>
    internal void CollideBlock(Vector2 blockPosition, Vector2 collisionPoint)
    {
        if (hapticsController.IsExtendedHapticsEnabled)
            hapticsController.PlayAction(HapticsActions.BallHitBarrier);
        if (LandsOn(blockPosition, collisionPoint))
            velocity.Y = BounceSpeed * RemoteConfigsManager.BallCoreConfig.BarrierJumpHeightMultiplier;
    }

    /// <summary>Sets the ball's fall speed to 0 when the ball lands on an obstacle.</summary>
    internal void CollideObstacle(Vector2 blockPosition, Vector2 collisionPoint)
    {
        if (LandsOn(blockPosition, collisionPoint))
            velocity.Y = 0;
    }

    internal void ClampVelocityAbsX(float min, float max) => velocity.X = ClampAbs(velocity.X, min, max);

    internal void ClampVelocityAbsY(float min, float max) => velocity.Y = ClampAbs(velocity.Y, min, max);

    protected override void OnUpdate()
    {
        if (!TryGetDeltaTime(out var time))
            return;
        velocity += Physics.Gravity * time * velocityRatio;
        Advance(time);
        if (!carrier.IsAlive())
            Transform.LocalAngle += angularVelocity * SpeedRatio * time;
        ProcessBottomBounce();
        ProcessHorizontalBounce();
    }

    /// <summary>Moves the ball by its velocity, or along with the collider that carries it.</summary>
    protected void Advance(float time)
    {
        var limit = RemoteConfigsManager.BallCoreConfig.LimitY;
        velocity.Y = Mathf.Clamp(velocity.Y, -limit, limit);
        if (carrier.IsAlive())
            Transform.Position = carrier.Transform.PointToWorld(placeOnCarrier);
        else
            Transform.Position += (velocity * velocityRatio * (time * SpeedRatio)).XYZ;
    }

    protected virtual void ProcessBottomBounce()
    {
        var position = Transform.Position;
        if (!environmentCollidersController.BounceOnFloor || position.Y > ScaledRadius || velocity.Y >= 0)
            return;
        velocity = new Vector2(velocity.X, BounceSpeed * RemoteConfigsManager.BallCoreConfig.BallJumpHeightMultiplier) * velocityRatio;

        var model = BallModel;
        SignalHub.Get<ShakeCameraSignal>().Dispatch(CameraShakeType.BallHitFloor, (model.BounceLevel + 1) * ShakePerLevel);
        SignalHub.Get<BallGroundHitSignal>().Dispatch(Object.Get<ABallController>()!, position with { Y = 0 });
        if (hapticsController.IsExtendedHapticsEnabled)
            hapticsController.PlayAction(HapticsActions.BallL0CollideFloor + (model.Level is >= 1 and <= 3 ? model.Level : 0));
        audioManager.PlaySound(BounceSounds.ElementAtOrLast(model.BounceLevel)!);
    }

    protected virtual void ProcessHorizontalBounce()
    {
        BounceOffWall(side: 1);
        BounceOffWall(side: -1);
    }

    static float ClampAbs(float value, float min, float max) => Mathf.Clamp(MathF.Abs(value), min, max) * (value < 0 ? -1 : 1);

    bool LandsOn(Vector2 obstacle, Vector2 contact) => obstacle.Y < contact.Y && velocity.Y < 0;

    /// <summary>A ball that appears beyond a wall passes through the wall on its way in.</summary>
    void BounceOffWall(int side)
    {
        var position = Transform.Position;
        var reach = Field.HalfWidth - ScaledRadius;
        if (position.X * side <= reach)
        {
            if (BallModel.SpawnPosition.X * side > 0)
                BallModel.IsMovingOffScreen = false;
            return;
        }
        CheckFixedVelocityX();
        if (!BallModel.IsMovingOffScreen)
            Transform.Position = position with { X = reach * side };
        if (velocity.X * side > 0)
            velocity = velocity with { X = -velocity.X } * velocityRatio;
    }
}

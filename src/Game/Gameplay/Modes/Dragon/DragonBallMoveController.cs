using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Moving;

namespace Tumbrix.Gameplay.Modes.Dragon;

/// <summary>A dragon's flight: one spring draws it to the wall ahead, another moves it up and down, and it tilts with its speed.</summary>
sealed class DragonBallMoveController : BallBounceController, IDragonBallFreezeContext
{
    public float SpringConstant = 0.5f;

    /// <summary>Seconds in which the dragon's height goes through <see cref="Frequency"/> waves.</summary>
    public float Duration = 2;
    public float Amplitude = 0.35f;
    public float Frequency = 1;
    public float VerticalSpringConstant = 0.9f;
    public float VerticalDampingFactor = 1;
    public float MaxTiltAngle = 8;
    public float TiltSpeed = 5;

    /// <summary>The yaw, as a share of the tilt.</summary>
    public float YAxisRotation = 0.2f;
    public float SwayAmount = 3.25f;
    public float SwaySpeed = 2.5f;

    // The height around which the dragon flies. A dragon that glides in from the side keeps its height.
    float? verticalTargetPosition;
    float elapsedTime;

    public event Action<float>? OnDragonFreezeRatioChanged;

    public override void Init(BallModel model)
    {
        base.Init(model);
        var config = RemoteConfigsManager.DragonBallConfig;
        verticalTargetPosition = model.Parent == null ? null : Rng.Range(config.MinHeight, config.MaxHeight);
        elapsedTime = 0;
    }

    public void TriggerFreezeRatioChanged(float ratio) => OnDragonFreezeRatioChanged?.Invoke(ratio);

    protected override BallFreezeHandler CreateFreezeHandler() => new DragonBallFreezeHandler(RemoteConfigsManager, PowerUpManager, this);

    protected override void OnUpdate()
    {
        if (!TryGetDeltaTime(out var time))
            return;
        elapsedTime += time;
        var stiffness = new Vector2(SpringConstant, VerticalSpringConstant);
        var damping = new Vector2(2 * MathF.Sqrt(SpringConstant), VerticalDampingFactor);
        Velocity += (stiffness * (Target() - Transform.Position.XY) - damping * Velocity) * time;
        Advance(time);
        Tilt(time);
        ProcessHorizontalBounce();
    }

    Vector2 Target()
    {
        var angularFrequency = Frequency * MathF.Tau;
        var wave = Amplitude * angularFrequency * MathF.Cos(Mathf.PingPong(elapsedTime / Duration, 1) * angularFrequency);
        return new(Mathf.Sign(Velocity.X) * (Field.HalfWidth + ScaledRadius), (verticalTargetPosition ??= Transform.Position.Y) + wave);
    }

    void Tilt(float time)
    {
        var lean = Vector2.Clamp(Velocity, -Vector2.One, Vector2.One) * MaxTiltAngle;
        var (sin, cos) = Math.SinCos(Time.Now * SwaySpeed);
        var wanted = new Vector3(lean.Y + SwayAmount * (float)sin, lean.X * YAxisRotation, SwayAmount * (float)cos - lean.X);
        // The angles are small, so each can be interpolated on its own.
        Transform.LocalAngles = Vector3.Lerp(
            Transform.LocalAngles,
            wanted,
            Mathf.Clamp01(time * TiltSpeed * SpeedRatio * VelocityRatio.Length())
        );
    }
}

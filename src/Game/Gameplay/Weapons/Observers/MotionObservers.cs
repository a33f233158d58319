namespace Tumbrix.Gameplay.Weapons.Observers;

/// <summary>An observer of the cannon's movement to the left and right.</summary>
abstract class MotionObserver : WeaponViewObserver
{
    float previousPosX;

    protected bool IsPlaying { get; private set; }

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    protected override void OnEnable()
    {
        base.OnEnable();
        OnGameStateEntered(gameStateManager.ActiveState);
    }

    protected override void OnGameStateEntered(GameState state)
    {
        IsPlaying = state == GameState.Playing;
        previousPosX = Transform.Position.X;
    }

    protected sealed override void OnLateUpdate()
    {
        if (Time.Delta > 0)
            OnMoved(Transform.Position.X - previousPosX);
        previousPosX = Transform.Position.X;
    }

    /// <param name="by">The distance moved in this frame, positive to the right.</param>
    protected abstract void OnMoved(float by);

    /// <summary>Starts or stops an effect. Particles that are already visible stay until their time is over.</summary>
    protected static void Emit(Particles effect, bool isOn)
    {
        if (isOn && !effect.IsPlaying)
            effect.Play();
        else if (!isOn && effect.IsPlaying)
            effect.Stop();
    }
}

/// <summary>Tells animators how fast the cannon moves and which way, as a number from -1 to 1.</summary>
sealed class WeaponViewMoveAnimBlender : MotionObserver
{
    public Animator[] Animators = [];
    public string BlendParameterName = "Direction";
    public bool Reverse = true;

    /// <summary>The larger this is, the sooner a movement counts as fast.</summary>
    public float MoveDeltaToBlendRatio = 1;
    public Curve MoveDeltaToCurve = Curve.Linear((0, 0), (1, 1));
    public float SmoothTime;

    float currentBlendValue;
    float currentSmoothVelocity;

    protected override void OnEnable()
    {
        base.OnEnable();
        currentBlendValue = 0;
    }

    protected override void OnMoved(float by)
    {
        float target = MoveDeltaToCurve.At(Mathf.Clamp01(MoveDeltaToBlendRatio * Math.Abs(by))) * Mathf.Sign(by) * (Reverse ? -1 : 1);
        currentBlendValue = Motion.Damp(currentBlendValue, target, ref currentSmoothVelocity, SmoothTime);
        foreach (var animator in Animators)
            animator.Set(BlendParameterName, currentBlendValue);
    }
}

/// <summary>Throws up dust when the cannon's speed changes suddenly.</summary>
sealed class WeaponViewRapidMoveParticles : MotionObserver
{
    [Given]
    public Particles LeftFx = null!;

    [Given]
    public Particles RightFx = null!;
    public float MinAcceleration;

    float previousSpeedX;

    protected override void OnMoved(float by)
    {
        float speed = IsPlaying ? Math.Abs(by) / Time.Delta : 0;
        if (IsPlaying && Math.Abs(speed - previousSpeedX) / Time.Delta > MinAcceleration)
        {
            Emit(RightFx, by <= 0);
            Emit(LeftFx, by > 0);
        }
        previousSpeedX = speed;
    }
}

/// <summary>Leaves a trail behind the cannon while it moves fast.</summary>
sealed class WeaponViewTrailParticles : MotionObserver
{
    [Given]
    public Particles LeftTrail = null!;

    [Given]
    public Particles RightTrail = null!;
    public float SpeedThreshold;

    protected override void OnMoved(float by)
    {
        bool isFast = IsPlaying && Math.Abs(by) / Time.Delta >= SpeedThreshold;
        Emit(RightTrail, isFast && by <= 0);
        Emit(LeftTrail, isFast && by > 0);
    }

    protected override void OnGameStateEntered(GameState state)
    {
        base.OnGameStateEntered(state);
        Emit(RightTrail, false);
        Emit(LeftTrail, false);
    }
}

/// <summary>Rolls a character's wheels while the character is alive.</summary>
sealed class WeaponViewWheelRotator : MotionObserver
{
    public Transform[] Wheels = [];
    public float WheelRadius = 1;
    public float Multiplier = -1;
    public bool Reverse = true;

    protected override void OnMoved(float by)
    {
        if (WeaponView?.IsAlive != true)
            return;
        float turn = by / WheelRadius * Mathf.Rad2Deg * Multiplier * (Reverse ? -1 : 1);
        foreach (var wheel in Wheels)
            wheel.LocalAngle = (wheel.LocalAngle + turn) % 360;
    }
}

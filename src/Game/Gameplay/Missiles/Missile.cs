using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Fx;

namespace Tumbrix.Gameplay.Missiles;

/// <summary>A homing missile. Its flight strategy keeps the state of the flight here.</summary>
public sealed class Missile : Component
{
    [Given]
    public Transform FxPivot = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    /// <summary>Before the ball takes the damage.</summary>
    public event Action<Missile, ABallController>? OnHit;

    public MissileType Type { get; private set; }
    public int Id { get; private set; }
    public long Value { get; private set; }

    /// <summary>Of two balls that it touches at once, only the first is hurt.</summary>
    public bool Hit { get; private set; }

    public ABallController? Target { get; set; }
    public Vector2 Velocity { get; set; }
    public float AngularVelocity { get; set; }
    public float Speed { get; set; }
    public float CurrentTurnRate { get; set; }
    public Vector2 LastTargetPosition { get; set; }
    public Vector2 TargetVelocity { get; set; }
    public bool HasTrackedTarget { get; set; }
    public float LaunchTime { get; set; }
    public Vector2 InitialDirection { get; set; }

    public void Init(MissileType missileType, int id, long value, ABallController? target)
    {
        Type = missileType;
        Id = id;
        Value = value;
        Target = target;
        Hit = false;
        Velocity = Vector2.UnitY;
        AngularVelocity = 100;
    }

    public void OnMissileHit(ABallController target)
    {
        Hit = true;
        OnHit?.Invoke(this, target);
    }

    protected override void OnStart() => fxManager.AddMissileTrailFx(FxPivot);
}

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

    BaseMissileManager? element;

    public MissileType Type { get; private set; }
    internal int Id { get; private set; }
    public long Value { get; private set; }

    /// <summary>Whether the missile has hit a ball. A missile that touches two balls at once hits only one of them.</summary>
    public bool Hit { get; private set; }

    internal ABallController? Target { get; set; }
    internal Vector2 Velocity { get; set; }
    internal float AngularVelocity { get; set; }
    internal float Speed { get; set; }
    internal float CurrentTurnRate { get; set; }
    internal Vector2 LastTargetPosition { get; set; }
    internal Vector2 TargetVelocity { get; set; }
    internal bool HasTrackedTarget { get; set; }
    internal float LaunchTime { get; set; }
    internal Vector2 InitialDirection { get; set; }

    internal void Init(MissileType missileType, int id, long value, ABallController? target, BaseMissileManager? element)
    {
        Type = missileType;
        Id = id;
        Value = value;
        Target = target;
        this.element = element;
        Hit = false;
        Velocity = Vector2.UnitY;
        AngularVelocity = 100;
    }

    /// <summary>Called before the ball takes the damage.</summary>
    public void OnMissileHit(ABallController target)
    {
        Hit = true;
        element?.OnMissileHit(this, target);
    }

    protected override void OnStart() => fxManager.AddMissileTrailFx(FxPivot);
}

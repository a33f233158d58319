using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Cannon;

namespace Tumbrix.Gameplay.Drones.Flight;

/// <summary>Flies a drone by its plan, leg by leg.</summary>
abstract class BaseDroneMoveController<TView> : Component
    where TView : BaseDroneView
{
    protected const float MinDistanceToMovementInGame = 1.5f;
    protected const float MinDistanceToMovementMenu = 0.2f;

    const float MovementSmoothTime = 0.2f;
    const float MovementMaxSpeed = 10;
    const float MinDistanceToMovementOffset = 0.15f;

    /// <summary>How far from the middle of the field a drone may go to keep its distance from its target.</summary>
    const float WidthOffset = Field.HalfWidth - 0.5f;
    const float TiltFactor = 300;
    const float MaxTiltAngle = 30;
    const float RotationSpeed = 30;

    [Given]
    public TView View = null!;

    [Given]
    public Body Body = null!;

    [Inject]
    protected readonly CannonManager CannonManager = null!;

    [Inject]
    readonly Camera mainCamera = null!;

    readonly DroneWiggle wiggle = new();
    MoveStatesDictionary allMoveActions = [];
    BaseDroneMoveAction[] moveActions = [];
    Transform? followTransform;
    Vector2 velocity;
    int currentSubState;
    float waitedSeconds;
    float movementSpeed = 1;
    float extraAngle;

    public event Action<DroneState, DroneState>? OnStateChanged;

    /// <summary>Raised with the old and the new action when a new state or plan changes the action, not at each leg of a plan.</summary>
    public event Action<DroneAction, DroneAction>? OnActionChanged;

    public DroneState CurrentState { get; private set; }
    public BaseDroneMoveAction? DroneAction { get; private set; }
    public Vector2 TargetPosition { get; private set; }
    public float MaxSpeed { get; private set; } = MovementMaxSpeed;
    public float TargetHeight { get; set; }

    /// <summary>Below this distance from its target, a wiggling drone moves aside.</summary>
    public float MinDistanceToMovement { get; protected set; } = 1;

    // True even if the drone is a little above the ground.
    public bool IsOnGround =>
        Body.Position.Y + wiggle.Rise <= DroneWiggle.Distance || Body.Position.Y - wiggle.Offset.Y <= DroneWiggle.Distance / 2;

    public virtual void Init()
    {
        Transform.Position = new(0, TargetHeight, 0);
        TargetPosition = Body.Position;
    }

    public void SetMoveActions(MoveStatesDictionary actionsMap)
    {
        allMoveActions = actionsMap;
        BeginState();
    }

    public void SetFollowTransform(Transform followed) => followTransform = followed;

    public void SetMaxSpeedMultiplier(float multiplier) => MaxSpeed = MovementMaxSpeed * multiplier;

    /// <summary>The multiplier applies until the next leg, which sets its own.</summary>
    public void SetMovementSpeedMultiplier(float multiplier) => movementSpeed = multiplier;

    public virtual void ResetDroneState(DroneState next)
    {
        var previous = CurrentState;
        CurrentState = next;
        if (previous != next)
            OnStateChanged?.Invoke(previous, next);
        BeginState();
    }

    protected override void OnFixedUpdate()
    {
        var position = Body.Position;
        if (DroneAction is not { } action || CannonManager.GetMainCannon() is not { } cannon || !float.IsFinite(position.X + position.Y))
            return;
        // In slow motion, fixed steps come less often, and the scale is applied again here. So drones slow down more than the game.
        float seconds = Time.Delta * Time.Scale;
        if (action.Has(Flight.DroneAction.Wait))
            waitedSeconds += seconds;
        if (!TryFollow(action, cannon.Transform.Position.X))
            return;
        if (IsFinished(action))
        {
            Begin(currentSubState + 1);
            return;
        }
        var from = position - wiggle.Offset;
        if (action.CanWiggle)
        {
            wiggle.Age(seconds);
            KeepDistance(from);
        }
        Step(from, Time.SmoothDelta * Time.Scale * movementSpeed, action.CanWiggle);
        View.UpdateBlendShape(Math.Abs(from.X - TargetPosition.X), cannon.Transform.Position.X > position.X);
    }

    void BeginState()
    {
        moveActions = allMoveActions.GetValueOrDefault(CurrentState)?.Actions ?? [];
        if (moveActions.Length == 0)
        {
            Log.ErrorOnce($"{GetType().Name} has no actions for the state {CurrentState}.");
            moveActions = [FlightPlans.FollowCannon()];
        }
        var previous = DroneAction;
        Begin(0);
        if (previous is not null && previous != DroneAction)
            OnActionChanged?.Invoke(previous.Action, DroneAction!.Action);
    }

    void Begin(int subState)
    {
        currentSubState = subState % moveActions.Length;
        DroneAction = moveActions[currentSubState];
        movementSpeed = DroneAction.Speed;
        waitedSeconds = extraAngle = 0;
        TargetPosition = DroneTargets.Of(DroneAction, Body.Position, TargetPosition, mainCamera.View, TargetHeight);
    }

    /// <summary>Returns false if the action needs an object to follow and there is none.</summary>
    bool TryFollow(BaseDroneMoveAction action, float cannonX)
    {
        if (action.Has(Flight.DroneAction.FollowCannon))
            TargetPosition = new Vector2(cannonX, TargetHeight) + action.Offset;
        if (!action.Has(Flight.DroneAction.FollowCustomTransform | Flight.DroneAction.LookAtTransform))
            return true;
        if (followTransform?.Position.XY is not { } followed)
            return false;
        if (action.Has(Flight.DroneAction.FollowCustomTransform))
            TargetPosition = followed + action.Offset;
        if (action.Has(Flight.DroneAction.LookAtTransform))
            extraAngle = (Transform.Position.XY - followed).Angle + action.AngleOffset;
        return true;
    }

    bool IsFinished(BaseDroneMoveAction action) =>
        CurrentState != DroneState.Sleep
        && action.ExitAction switch
        {
            DroneExitAction.ByTime => waitedSeconds >= action.ExitArgument,
            DroneExitAction.ByDistance when action.Has(Flight.DroneAction.MoveToGround) => IsOnGround,
            DroneExitAction.ByDistance => Vector2.Distance(Body.Position, TargetPosition) <= action.ExitArgument,
            _ => false,
        };

    /// <summary>The drone stays on its own side of the target, unless it would come too close to the wall there.</summary>
    void KeepDistance(Vector2 from)
    {
        if (Vector2.Distance(from, TargetPosition) >= MinDistanceToMovement)
            return;
        float gap = MinDistanceToMovement - MinDistanceToMovementOffset;
        float x = TargetPosition.X + (from.X >= TargetPosition.X ? gap : -gap);
        if (Math.Abs(x) > WidthOffset)
            x = TargetPosition.X - Mathf.Sign(x) * gap;
        TargetPosition = TargetPosition with { X = x };
    }

    void Step(Vector2 from, float step, bool isWiggling)
    {
        if (step <= 0)
            return;
        Vector2 to = new(
            Motion.Damp(from.X, TargetPosition.X, ref velocity.X, MovementSmoothTime, MaxSpeed, step),
            Motion.Damp(from.Y, TargetPosition.Y, ref velocity.Y, MovementSmoothTime, MaxSpeed, step)
        );
        float flutter = Math.Abs(from.X - to.X) * Rng.Unit() * DroneWiggle.Distance;
        wiggle.Advance(step / (flutter + 1), isWiggling);
        Body.MoveTo(to + wiggle.Offset);
        float tilt = Math.Clamp(TiltFactor * (TargetPosition.X - from.X), -MaxTiltAngle, MaxTiltAngle);
        Body.TurnTo(Transform.Angle + Mathf.DeltaAngle(Transform.Angle, extraAngle - flutter * tilt) * Mathf.Clamp01(step * RotationSpeed));
        View.SetVelocity(MaxSpeed > 0 ? velocity / MaxSpeed : default);
    }
}

/*
 * Moves a cannon along X by damping it toward a target on each update. OnUpdate chooses the
 * target: a satellite takes a place beside its leader, the main cannon an idle sine wave or the
 * finger. Each path ends in Follow, which keeps its velocity between updates, and RollTo, which
 * sets the position and turns the wheels. Init must supply the model before the first update.
 * Steering also raises the finger events with which CannonController hides and shows the health
 * bar.
 */
using Tumbrix.Gameplay.Cannon.Cameras;
using Tumbrix.Gameplay.Weapons.Looks;

namespace Tumbrix.Gameplay.Cannon;

/// <summary>Rolls a cannon along the ground: after the finger, after another cannon, or idly to and fro.</summary>
public sealed class CannonInputController : Component
{
    const float MaxX = 4;
    const float SatelliteGap = 0.5f;
    const float SwayWidth = 0.5f;
    const float SwayRate = 1.75f;

    [Given]
    public WheelViewController WheelViewController = null!;

    [Given]
    public Body Body = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly CameraPositionController cameraPositionController = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    CannonModel cannonModel = null!;
    Transform? followTarget;
    bool isUserControlEnabled;
    bool animatingIdle;
    float idlePlayingTime;
    /// <summary>
    /// Drives the first-input ramp in SmoothTime. With an initial factor of 3 and a duration of 0.5
    /// s, the factor is 2 after 0.25 s and 1 after 0.5 s.
    /// </summary>
    float timeSincePointerDown;
    /// <summary>
    /// The inverse of the speed multiplier: 0.5 gives 2, so smoothing takes twice as long. The
    /// floor of 1e-4 keeps a multiplier of 0 from dividing by zero.
    /// </summary>
    float smoothTimeMultiplier = 1;
    float velocity;

    internal event Action? OnMainCannonFingerDown;
    internal event Action? OnMainCannonFingerUp;

    public bool IsTouching { get; private set; }

    GameCoreConfig Config => remoteConfigsManager.GameCoreConfig;

    /// <summary>
    /// Maps the screen to the field, with 0 in the middle. At a TotalWidth of 10, a touch at three
    /// quarters of the screen gives 2.5, and the right edge gives 5, which Steer clamps to 4.
    /// </summary>
    float FingerX => (Input.Position.X / Screen.Width - 0.5f) * cameraPositionController.TotalWidth;

    /// <summary>Satellites with an even id stay to the right of the cannon that they follow, the others to the left.</summary>
    float SatelliteTargetX =>
        followTarget == null ? 0 : followTarget.Position.X + (cannonModel.SatelliteId % 2 == 0 ? SatelliteGap : -SatelliteGap);

    /// <summary>How slowly the main cannon moves to its target.</summary>
    float SmoothTime =>
        Config.CannonSmoothTime
        * (
            Config.CannonFirstInputSmoothTimeDuration > 0
                ? Mathf.Lerp(Config.CannonFirstInputInitialSmoothTime, 1, timeSincePointerDown / Config.CannonFirstInputSmoothTimeDuration)
                : smoothTimeMultiplier
        );

    protected override void OnUpdate()
    {
        if (cannonModel.IsHit || Body.IsFalling || gameStateManager.ActiveState == GameState.SecondChance)
            return;
        // Satellites come first, so they follow their leader whatever the idle and control flags
        // say. Idle comes before steering, which is why EnableUserControl has to call StopIdle.
        if (cannonModel.Type == CannonType.Satellite)
            Follow(SatelliteTargetX, Config.SatelliteMovementSmoothTime);
        else if (animatingIdle)
            Sway();
        else if (isUserControlEnabled)
            Steer();
    }

    internal void Init(CannonModel model)
    {
        cannonModel = model;
        // A cannon from the pool must not chase its former leader or keep its old speed. Until
        // FollowTarget is called, a satellite heads for X = 0.
        followTarget = null;
        velocity = 0;
    }

    public void SetPositionZ(float z) => Transform.Position = Transform.Position with { Z = z };

    internal void FollowTarget(Transform? target) => followTarget = target;

    public void TeleportSatelliteToTarget()
    {
        // Skips the damping and jumps, but the wheels still turn by the distance. The main cannon
        // stays put.
        if (cannonModel.Type == CannonType.Satellite)
            RollTo(SatelliteTargetX);
    }

    public void AnimateIdle()
    {
        animatingIdle = true;
        idlePlayingTime = 0;
    }

    public void StopIdle() => animatingIdle = false;

    internal void EnableUserControl()
    {
        isUserControlEnabled = true;
        StopIdle();
    }

    public void DisableUserControl()
    {
        isUserControlEnabled = false;
        // Forgets the touch without raising the finger-up event. A finger still held when control
        // returns counts as a new touch.
        IsTouching = false;
    }

    /// <summary>
    /// A multiplier below 1 makes the cannon follow the finger more slowly. Has no effect if
    /// <see cref="GameCoreConfig.CannonFirstInputSmoothTimeDuration"/> is above 0.
    /// </summary>
    public void SetSpeedMultiplier(float speedMultiplier) => smoothTimeMultiplier = 1 / Math.Max(speedMultiplier, 1e-4f);

    void Sway()
    {
        idlePlayingTime += Time.RealDelta;
        // The sine starts at 0, so the target leaves the middle to the right and reaches 0.5 after
        // about 0.9 s; a full swing takes about 3.6 s.
        Follow(SwayWidth * MathF.Sin(SwayRate * idlePlayingTime), SmoothTime);
    }

    void Steer()
    {
        TrackFinger();
        if (!IsTouching)
            return;
        timeSincePointerDown += Time.Delta * Time.Scale;
        Follow(Math.Clamp(FingerX, -MaxX, MaxX), SmoothTime);
    }

    void TrackFinger()
    {
        // Checked on each steering update, so a finger that went down on the interface starts to
        // steer once it slides off. A touch already begun goes on over the interface.
        if (Input.IsHeld && !IsTouching && !Input.IsOverInterface)
        {
            IsTouching = true;
            timeSincePointerDown = 0;
            OnMainCannonFingerDown?.Invoke();
        }
        else if (!Input.IsHeld && IsTouching)
        {
            IsTouching = false;
            OnMainCannonFingerUp?.Invoke();
        }
    }

    void Follow(float targetX, float smoothTime) =>
        RollTo(Motion.Damp(Transform.Position.X, targetX, ref velocity, smoothTime, Config.CannonMaxSpeed, Time.SmoothDelta));

    void RollTo(float x)
    {
        var start = Transform.Position;
        Transform.Position = start with { X = x, Y = 0 };
        // Uses the X from before the move. A roll to the right from 1 to 1.5 passes -0.5, so the
        // sign is opposite to the movement.
        WheelViewController.CurrentWheel?.RotateWheels(start.X - x);
    }
}
